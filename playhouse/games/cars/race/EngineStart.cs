namespace Playhouse.Games.Cars;

/// <summary>While the engine starts, the car can't drive yet: under a finger it revs, puffs and rocks on its springs.</summary>
internal sealed class EngineStart : Component
{
    /// <summary>Raised when the engine runs.</summary>
    internal readonly SceneEvent _ready = new();

    /// <summary>Raised when the car is on its way.</summary>
    internal readonly SceneEvent _gone = new();

    // From one rev to the next, while the finger stays down.
    private const float Pause = 0.7f;

    private const int Puffs = 5;
    private const float Rolling = 1;

    private SoundSource _voice = null!;
    private float _nextRev;
    private bool _isReady;

    protected override void OnWake() => _voice = SceneObject.Add(new SoundSource { Volume = 0.6f });

    protected override void OnFrame()
    {
        if (TracksGenerator.instance is not { IsReady: true } || CarWheel.instance is not { } car || car.Get<CarSounds>() is not { } sounds)
            return;
        if (!sounds._startedEngine)
        {
            if (Touches.WentDown || (Touches.IsDown && Clock.Time >= _nextRev))
                Rev(car, sounds);
            return;
        }
        if (!_isReady)
            _ready.Raise();
        _isReady = true;
        if (car.rb2d.Velocity.X < Rolling)
            return;
        _gone.Raise();
        Enabled = false;
    }

    private void Rev(CarWheel car, CarSounds sounds)
    {
        _nextRev = Clock.Time + Pause;
        (_voice.Clip, _voice.Pitch) = (sounds.acceleration, sounds.enginePitch);
        _voice.Play();
        car.Rock();
        car.SceneObject.Child("Exhaust")?.GetBelow<ParticleEmitter>()?.Emit(Puffs);
        foreach (var dust in car.smokeParticles)
            dust.Emit(Puffs);
    }
}
