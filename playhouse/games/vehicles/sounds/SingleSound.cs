/*
 * Has the shared playingSingleSound play at this object's place, with the volume and distance set
 * here or with fixed ones. It must be assigned before either call.
 */
namespace Playhouse.Games.Vehicles;

/// <summary>Plays a sound from where it stands.</summary>
public sealed class SingleSound : Component
{
    internal float _volume = 1;
    internal float _maxDistance = 70;
    internal PlayingSingleSound playingSingleSound = null!;

    private const float NearDistance = 40;

    public void PlaySingleSoundInRange() => playingSingleSound.PlaySingleClip(Transform, _volume, _maxDistance);

    public void PlaySingleSoundInRangeByDefault() => playingSingleSound.PlaySingleClip(Transform, volume: 1, NearDistance);
}
