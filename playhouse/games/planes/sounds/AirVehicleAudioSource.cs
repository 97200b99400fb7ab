namespace Playhouse.Games.Planes;

/// <summary>One of the sources between which a plane's engine goes over.</summary>
public sealed record AirVehicleAudioSource(SoundSource audioSource)
{
    /// <summary>1 for the one that is to be heard, else 0.</summary>
    public float VolumeTarget { get; set; }
}
