namespace Playhouse.Games.Cars;

/// <summary>Lets exhaust or dust follow the car's speed in races.</summary>
public sealed class ParticleSpeed : Component
{
    internal ParticleEmitter[] particle = [];

    /// <summary>Only the life of the particles follows, within <see cref="_minEmission"/> and <see cref="_maxEmission"/>.</summary>
    internal bool _isLifeOnly;
    internal float _minEmission;
    internal float _maxEmission;

    /// <summary>The speed at which a trail has become a second shorter.</summary>
    internal float coefficientOfLifetime = 0.05f;
    internal float clampLifeTimeParticles = 1;
    internal float coefficientOfEmission = 2;
    internal Vector2 minMaxEmission = new(10, 90);
    internal float coefficientOfDistance = 5;
    internal float velocityOverLifeTimeMultiplier;
    internal float velocityClampValue = 30;

    /// <summary>The share of the way to new values that a frame takes.</summary>
    internal float particlesTransitionTime = 0.05f;

    private CarWheel _drive = null!;
    private Body _body = null!;
    private bool _isEmitting;

    protected override void OnWake()
    {
        _drive = SceneObject.GetAbove<CarWheel>()!;
        _body = _drive.Get<Body>()!;
        DisableParticles();
        ListenUntilDestroyed(ScenesManager.OnGarageLoaded, DisableParticles);
        ListenUntilDestroyed(ScenesManager.OnTrackLoaded, EnableParticles);
    }

    protected override void OnFrame()
    {
        if (!_isEmitting)
            return;
        var speed = _body.Velocity.X;
        foreach (var emitter in particle)
            if (_isLifeOnly)
                emitter.Life = Calc.Clamp(MathF.Abs(speed) / 10, _minEmission, _maxEmission);
            else if (_drive.isDragging)
                emitter.Life = emitter.Rate = emitter.RatePerUnit = 0;
            else
                Follow(emitter, speed);
    }

    public void EnableParticles() => SetEmitting(true);

    public void DisableParticles() => SetEmitting(false);

    private void SetEmitting(bool isOn)
    {
        _isEmitting = isOn;
        foreach (var emitter in particle)
            emitter.SceneObject.Active = isOn;
    }

    private void Follow(ParticleEmitter emitter, float speed)
    {
        var life = Calc.Clamp(clampLifeTimeParticles - MathF.Abs(speed / coefficientOfLifetime), 0, clampLifeTimeParticles);
        var rate = Calc.Clamp(MathF.Abs(speed * coefficientOfEmission), minMaxEmission.X, minMaxEmission.Y);
        emitter.Life = Calc.Lerp(emitter.Life.From, life, particlesTransitionTime);
        emitter.Rate = Calc.Lerp(emitter.Rate, rate, particlesTransitionTime);
        emitter.RatePerUnit = coefficientOfDistance;
        emitter.Velocity.X = Calc.Clamp(speed * velocityOverLifeTimeMultiplier, -velocityClampValue, velocityClampValue);
    }
}
