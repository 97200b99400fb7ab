namespace Playhouse.Games.Planes;

/// <summary>A sound for which a movement of the plane asks.</summary>
public sealed class AirVehicleSoundAnimationEvent : AirVehicleSingleSound
{
    public void PlaySound()
    {
        audioSource.Volume = volume;
        audioSource.PlayOnce(sound);
    }
}
