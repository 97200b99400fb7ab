namespace Playhouse.Games.Vehicles;

/// <summary>Sounds of which one is heard at a time, and how.</summary>
public sealed class SingleSoundCategory : Configuration
{
    internal SoundClip?[] _sounds = [];

    /// <summary>Whether they come at random. Otherwise they come in turn.</summary>
    internal bool _useRandom;
    internal float _volume = 1;
    internal float _maxDistance = 70;

    /// <summary>Has no effect: they are heard at once.</summary>
    internal float _delay;
}
