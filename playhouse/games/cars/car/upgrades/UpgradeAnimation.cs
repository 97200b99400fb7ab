namespace Playhouse.Games.Cars;

/// <summary>Plays what its animator is at again and again during a race.</summary>
public sealed class UpgradeAnimation : Component
{
    /// <summary>Seconds from one time to the next.</summary>
    internal float delay = 10;

    private Animator? _animator;

    protected override void OnWake()
    {
        _animator = Get<Animator>();
        ListenUntilDestroyed(ScenesManager.OnTrackLoaded, Arm);
    }

    protected override void OnEnable()
    {
        ListenUntilDisabled(EndOfRace.DisableComponents, DisableAnimation);
        ListenUntilDisabled(ScenesManager.OnGarageLoad, DisableAnimation);
        if (ScenesManager.instance is not { IsTrack: true })
            return;
        _animator?.Enabled = true;
        Delay(Replay, delay, delay);
    }

    protected override void OnDisable() => CancelDelays(Replay);

    /// <summary>Stops the animation until the next race.</summary>
    public void DisableAnimation()
    {
        _animator?.SwitchOff();
        Enabled = false;
    }

    private void Arm() => Enabled = true;

    private void Replay() => _animator?.Replay();
}
