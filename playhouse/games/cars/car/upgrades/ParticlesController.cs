/*
 * Collects the emitters below its object once, on waking, and switches their objects on when a
 * track has loaded and off when the garage begins to load. In between, each frame decides from the
 * car's speed along X whether they emit and how fast they run.
 */
namespace Playhouse.Games.Cars;

/// <summary>Lets the particles below its object run in races, the faster the quicker the car.</summary>
public sealed class ParticlesController : Component
{
    /// <summary>They pause while the car stands, brakes or rolls back.</summary>
    internal bool stopWhenNegativeValue;

    private List<ParticleEmitter> _particles = [];
    private bool _isSpread;

    protected override void OnWake()
    {
        _particles = SceneObject.GetAllBelow<ParticleEmitter>(Search.All);
        SetSpread(false);
    }

    protected override void OnStart()
    {
        ListenUntilDestroyed(ScenesManager.OnGarageLoad, Stop);
        ListenUntilDestroyed(ScenesManager.OnTrackLoaded, Begin);
    }

    protected override void OnFrame()
    {
        if (!_isSpread || CarWheel.instance is not { } car)
            return;
        var speed = car.rb2d.Velocity.X;
        // With stopWhenNegativeValue off, they emit even while the car stands or brakes.
        var emits = (speed > 0 && !car.breaks) || !stopWhenNegativeValue;
        foreach (var emitter in _particles)
        {
            emitter.Emits = emits;
            // A tenth of the speed, held between 1 and 8: 5 gives 1, 40 gives 4 and -40 does too.
            if (emits)
                emitter.SimulationSpeed = Calc.Clamp(MathF.Abs(speed) / 10, 1, 8);
        }
    }

    private void Begin() => SetSpread(true);

    private void Stop() => SetSpread(false);

    private void SetSpread(bool isOn)
    {
        _isSpread = isOn;
        foreach (var emitter in _particles)
            emitter.SceneObject.Active = isOn;
    }
}
