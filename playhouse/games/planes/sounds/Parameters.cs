using Playhouse.Games.Garage;

namespace Playhouse.Games.Planes;

/// <summary>Which clips of a <see cref="Sound"/> a thing plays at one occasion, and how loud.</summary>
public sealed class Parameters
{
    internal bool thisEnabled;

    /// <summary>Whether it is the louder the nearer the thing is.</summary>
    internal bool volumeOverDistance;

    /// <summary>Whether to play any clip from <see cref="minIndex"/> to <see cref="maxIndex"/> instead of the current one.</summary>
    internal bool randomSound;
    internal int minIndex;
    internal int maxIndex;
    internal float maxVolume = 1;

    /// <summary>Seconds until it comes again.</summary>
    internal float soundDelay = 1;
    internal float currentVolume = 1;
    internal int currentIndex;

    private Sound? _sound;

    public void PlaySound(Sound? sound, float volume)
    {
        if (!thisEnabled)
            return;
        _sound = sound;
        if (volumeOverDistance)
            currentVolume = volume;
        if (randomSound)
            currentIndex = GetRandomIndex();
        PlaySoundClip();
    }

    public int GetRandomIndex() => Chance.Range(minIndex, maxIndex + 1);

    public void PlaySoundClip() => _sound?.PlaySoundClip2(currentIndex, currentVolume);
}
