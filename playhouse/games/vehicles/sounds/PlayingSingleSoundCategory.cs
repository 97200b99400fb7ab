using Playhouse.Games.Garage;

namespace Playhouse.Games.Vehicles;

/// <summary>Plays one sound of a category after the other, from where it stands.</summary>
public sealed class PlayingSingleSoundCategory : Component
{
    internal float _volume = 1;
    internal float _maxDistance = 70;
    internal SingleSoundCategory singleSoundCategory = null!;

    private int _counter;

    public void PlaySingleSoundInRange() => Play(_volume, _maxDistance);

    /// <summary>Plays the next sound as loud and as far as the category says.</summary>
    public void PlaySingleSoundInRangeByDefault() => Play(singleSoundCategory._volume, singleSoundCategory._maxDistance);

    private void Play(float volume, float maxDistance)
    {
        if (singleSoundCategory._sounds.Length > 0)
            SoundsPlayer.instance?.PlaySoundOneShot(TakeClip(), Transform.Position, volume, maxDistance);
    }

    private SoundClip? TakeClip() =>
        singleSoundCategory._useRandom ? Chance.Pick(singleSoundCategory._sounds) : singleSoundCategory._sounds.TakeNext(ref _counter);
}
