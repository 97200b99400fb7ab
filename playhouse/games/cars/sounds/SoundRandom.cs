using Playhouse.Games.Garage;

namespace Playhouse.Games.Cars;

/// <summary>Plays from the rows of a <see cref="SoundAsset"/>.</summary>
public sealed class SoundRandom : Component
{
    internal SoundAsset _soundSO = null!;

    // The rows before it have one sound that always fits.
    private const int FirstMixedRow = 2;

    public void PlayRandomClip(int row)
    {
        if (row < 0 || row >= _soundSO.soundData.Length || _soundSO.soundData[row].Clips is not { Count: > 0 } clips)
            return;
        SoundsPlayer.instance?.PlaySoundOneShot(row < FirstMixedRow ? clips[0] : Chance.Pick(clips));
    }
}
