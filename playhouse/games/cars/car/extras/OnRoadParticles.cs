namespace Playhouse.Games.Cars;

/// <summary>Particles that are there while a wheel or ski touches the road. It tells the drive whether the car rides on skis.</summary>
public sealed class OnRoadParticles : Component
{
    internal ParticleEmitter[] _particles = [];
    internal bool _isSkids;

    // Seconds from one look to the next.
    private const float Pause = 0.1f;

    private CarWheel _carWheel = null!;

    protected override void OnStart()
    {
        _carWheel = SceneObject.GetAbove<CarWheel>()!;
        _carWheel.isSkiing = _isSkids;
        ListenUntilDestroyed(ScenesManager.OnTrackLoaded, InvokeParticles);
        ListenUntilDestroyed(ScenesManager.OnGarageLoad, DisableEmission);
    }

    /// <summary>Skis leave tracks in the snow, and no particles.</summary>
    public void InvokeParticles()
    {
        DisableEmission();
        if (!_isSkids || ScenesManager.instance is not { IsChristmasScene: true })
            Delay(EnableEmission, Pause, Pause);
    }

    public void EnableEmission() => SetEmission(_carWheel.CheckWheelOnRoad());

    public void DisableEmission()
    {
        CancelDelays(EnableEmission);
        SetEmission(false);
    }

    private void SetEmission(bool isOn)
    {
        foreach (var emitter in _particles)
            emitter.Emits = isOn;
    }
}
