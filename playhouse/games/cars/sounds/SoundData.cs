namespace Playhouse.Games.Cars;

/// <summary>Clips of which one is played.</summary>
public sealed class SoundData
{
    internal SoundClip[] _clips = [];

    public IReadOnlyList<SoundClip> Clips => _clips;
}
