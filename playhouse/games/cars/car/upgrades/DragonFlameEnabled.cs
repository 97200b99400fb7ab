namespace Playhouse.Games.Cars;

/// <summary>A dragon that is awake while the engine runs, until the finish.</summary>
public sealed class DragonFlameEnabled : Component
{
    private Animator _animator = null!;
    private CarSounds? _carSounds;

    protected override void OnWake()
    {
        _animator = Get<Animator>()!;
        ListenUntilDestroyed(ScenesManager.OnTrackLoaded, Arm);
    }

    protected override void OnEnable() => ListenUntilDisabled(EndOfRace.DisableComponents, Rest);

    protected override void OnFrame()
    {
        _carSounds ??= SceneObject.GetAbove<CarSounds>();
        if (_carSounds.Alive() is { } sounds && sounds._startedEngine != _animator.Enabled)
            SetAwake(sounds._startedEngine);
    }

    /// <summary>The last race has put it to sleep.</summary>
    private void Arm() => Enabled = true;

    private void Rest()
    {
        SetAwake(false);
        Enabled = false;
    }

    private void SetAwake(bool isAwake)
    {
        _animator.Reset();
        _animator.Enabled = isAwake;
    }
}
