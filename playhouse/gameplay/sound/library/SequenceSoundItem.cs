/*
 * Pairs a sound's name with the silence before it and its volume, which a sequence player reads
 * when it schedules the clip.
 */
namespace Playhouse.Gameplay;

/// <summary>A sound of a sequence.</summary>
public sealed class SequenceSoundItem : Component
{
    internal ISoundIdentifier _soundIdentifier = null!;
    internal double _startDelay;
    internal float _volume = 1;

    /// <summary>
    /// Leaves the identifier null, so it must be assigned before a player asks for it.
    /// </summary>
    public SequenceSoundItem() { }

    public SequenceSoundItem(string group, string sound) => _soundIdentifier = new SerializedSoundIdentifier(group, sound);

    /// <summary>Seconds of silence before it.</summary>
    public double StartDelay => _startDelay;

    public float Volume => _volume;

    public ISoundIdentifier GetIdentifier() => _soundIdentifier;
}
