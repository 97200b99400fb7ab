/*
 * Plays its one clip at the place of whichever transform is passed, through the shared
 * SoundsPlayer, or nothing while there is none.
 */
using Playhouse.Games.Garage;

namespace Playhouse.Games.Vehicles;

/// <summary>One sound that things share.</summary>
public sealed class PlayingSingleSound : Configuration
{
    internal SoundClip? audioClip;

    public void PlaySingleClip(Transform transform, float volume, float maxDistance) =>
        SoundsPlayer.instance?.PlaySoundOneShot(audioClip, transform.Position, volume, maxDistance);
}
