/*
 * Plays sounds from an array by index and remembers that index, which the random choice and the
 * repeat share.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Dressing;

/// <summary>Plays one of its sounds, and that one again.</summary>
public sealed class SoundItemPlayer : Component
{
    internal SoundPlayer _soundPlayer = null!;
    internal ISoundItem[] _soundItems = [];

    /// <summary>
    /// Starts at 0, so a repeat before anything has played gives the first item.
    /// </summary>
    private int _lastSoundItemIndex;

    public void PlayAtIndex(int index)
    {
        _soundPlayer.Play(_soundItems[index]);
        _lastSoundItemIndex = index;
    }

    public void PlayRandomSoundItem() => PlayAtIndex(Chance.Range(0, _soundItems.Length));

    public void RepeatLastSoundItem() => PlayAtIndex(_lastSoundItemIndex);
}
