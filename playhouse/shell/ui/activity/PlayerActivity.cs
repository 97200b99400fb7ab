namespace Playhouse.Shell;

/// <summary>Announces when the child begins to touch, stops, and has not touched for a while: the time for a hint.</summary>
public sealed class PlayerActivity : Component
{
    internal bool _canTimerTick = true;

    /// <summary>Seconds of game time without a touch that count as long.</summary>
    internal float _longInactivityDuration = 10;
    internal SceneEvent _activityOccured = new();
    internal SceneEvent _inactivityOccured = new();
    internal SceneEvent _longInactivityOccured = new();

    private float _timer;
    private ActivityStates _currentActivity = ActivityStates.Inactive;

    protected override void OnEnable() => ListenUntilDisabled(Signals.Get<EnablePlayerActivityTimerSignal>(), EnableTimer);

    protected override void OnStart() => UpdateTimer();

    protected override void OnFrame()
    {
        if (!_canTimerTick)
            return;
        if (_currentActivity == ActivityStates.Active)
        {
            if (Touches.Count == 0)
                Announce(ActivityStates.Inactive, Signals.Get<PlayerInactivitySignal>(), _inactivityOccured);
        }
        else if (Touches.Count > 0)
        {
            Announce(ActivityStates.Active, Signals.Get<PlayerActivitySignal>(), _activityOccured);
        }
        else if (Clock.Time > _timer + _longInactivityDuration)
        {
            Announce(ActivityStates.LongInactivity, Signals.Get<PlayerLongInactivitySignal>(), _longInactivityOccured);
        }
    }

    /// <summary>The time without a touch counts from now.</summary>
    public void UpdateTimer() => _timer = Clock.Time;

    public void EnableTimer()
    {
        _canTimerTick = true;
        UpdateTimer();
    }

    private void Announce(ActivityStates state, ASignal signal, SceneEvent occurred)
    {
        _currentActivity = state;
        UpdateTimer();
        signal.Dispatch();
        occurred.Raise();
    }
}
