namespace Playhouse.Games.Cooking;

/// <summary>Lets a guest watch only while it has eyes for it.</summary>
public sealed class WatchingEyesStates : Component
{
    internal WatchingEyes _watchingEyes = null!;

    /// <summary>Whether this guest may watch.</summary>
    internal bool _watchState;

    private bool _currentState;

    private static WatchingEyesChannel Channel => Bus.GetChannel<WatchingEyesChannel>();

    protected override void OnEnable()
    {
        ListenUntilDisabled(Channel.GetSignal<WatchingEyesChannel.OnEnableWatch>(), EnableWatch);
        ListenUntilDisabled(Channel.GetSignal<WatchingEyesChannel.OnDisableWatch>(), DisableWatch);
    }

    /// <summary>Lets this guest watch from the next request on, or from the next <see cref="UpdateState"/>.</summary>
    public void SetWatchStateTrue() => _watchState = true;

    public void SetWatchStateFalse()
    {
        _watchState = false;
        _watchingEyes.DisableWatch();
    }

    /// <summary>Makes the guest watch if all eyes were last asked to.</summary>
    public void UpdateState()
    {
        if (_currentState)
            _watchingEyes.EnableWatch();
        else
            _watchingEyes.DisableWatch();
    }

    public void EnableWatch()
    {
        _currentState = true;
        if (_watchState)
            _watchingEyes.EnableWatch();
    }

    public void DisableWatch()
    {
        _currentState = false;
        _watchingEyes.DisableWatch();
    }
}
