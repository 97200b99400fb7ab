namespace Playhouse.Games.Cars;

/// <summary>A dragon that breathes fire once the engine runs, until the finish.</summary>
public sealed class DragonFlameEnabled : Component
{
    private Animator _animator = null!;
    private CarSounds? _carSounds;

    protected override void OnWake()
    {
        _animator = Get<Animator>()!;
        ScenesManager.OnTrackLoaded += Arm;
    }

    protected override void OnEnable() => EndOfRace.DisableComponents += Rest;

    protected override void OnFrame()
    {
        if (_animator.Enabled)
            return;
        _carSounds ??= SceneObject.GetAbove<CarSounds>();
        _animator.Enabled = _carSounds is { _startedEngine: true };
    }

    protected override void OnDisable() => EndOfRace.DisableComponents -= Rest;

    protected override void OnDestroy() => ScenesManager.OnTrackLoaded -= Arm;

    /// <summary>The engine of this race is still to start.</summary>
    private void Arm()
    {
        _animator.Enabled = false;
        Enabled = true;
    }

    private void Rest() => _animator.Enabled = Enabled = false;
}
