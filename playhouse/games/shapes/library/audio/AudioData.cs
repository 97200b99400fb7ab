using Playhouse.Gameplay;

namespace Playhouse.Games.Shapes;

/// <summary>How loud a clip is played, from 0 to 1.</summary>
public sealed class AudioData : IOwnerId<SoundClip?>, IComparable<AudioData>
{
    public SoundClip? AudioClip { get; set; }

    public float VolumeScale { get; set; } = 1;

    SoundClip? IOwnerId<SoundClip?>.Id
    {
        get => AudioClip;
        set => AudioClip = value;
    }

    // By numbers that no two clips share.
    public int CompareTo(AudioData? other) => other == null ? 1 : Nullable.Compare(AudioClip?.StableId, other.AudioClip?.StableId);
}
