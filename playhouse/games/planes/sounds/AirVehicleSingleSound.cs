/*
 * Ties one source to one clip and volume, with Init and OnDisableEvent as the steps that
 * subclasses extend.
 */
namespace Playhouse.Games.Planes;

/// <summary>One more sound of a plane.</summary>
public class AirVehicleSingleSound : Component
{
    internal float volume = 1;
    internal SoundClip? sound;

    private protected SoundSource audioSource { get; private set; } = null!;

    protected sealed override void OnWake() => audioSource = Get<SoundSource>()!;

    protected sealed override void OnEnable() => Init();

    protected sealed override void OnDisable() => OnDisableEvent();

    /// <summary>
    /// Sets the volume again, since disabling leaves it at 0, and starts nothing.
    /// </summary>
    protected virtual void Init() => (audioSource.Clip, audioSource.Volume) = (sound, volume);

    protected virtual void OnDisableEvent()
    {
        audioSource.Volume = 0;
        audioSource.Stop();
    }
}
