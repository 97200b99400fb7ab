namespace Playhouse.Games.Vehicles;

/// <summary>Sounds that a movement of a thing asks for by their place in its list.</summary>
public struct AudioClipCategory()
{
    /// <summary>Has no effect: a category is asked for by its number.</summary>
    internal string name = "";

    internal SoundClip?[] audioClips = [];

    /// <summary>Whether they come at random. Otherwise they come in turn.</summary>
    internal bool useRandom;
    internal float volume = 1;
    internal float maxDistance = 70;

    /// <summary>A sound waits <see cref="delay"/> seconds, and isn't asked for again meanwhile.</summary>
    internal bool useDelay;
    internal float delay;

    private int _counter;

    public SoundClip? TakeAudioClip() =>
        audioClips.Length == 0 ? null : useRandom ? Chance.Pick(audioClips) : audioClips.TakeNext(ref _counter);
}
