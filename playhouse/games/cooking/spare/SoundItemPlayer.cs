using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Plays sounds by their place in a list.</summary>
public sealed class SoundItemPlayer : Component
{
    internal SoundPlayer _soundPlayer = null!;
    internal SoundItem[] _soundItems = [];
    internal RandomSoundItem[] _randomSoundItems = [];

    /// <summary>Plays a sound in place of the one that the player plays.</summary>
    public void PlayAtIndex(int index) => _soundPlayer.Play(_soundItems[index]);

    public void PlayOneShotAtIndex(int index) => _soundPlayer.PlayOneShot(_soundItems[index]);

    public void PlayRandomAtIndex(int index) => _soundPlayer.PlayOneShot(_randomSoundItems[index]);
}
