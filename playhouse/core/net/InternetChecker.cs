namespace Playhouse.Core;

/// <summary>
/// Tells whether the internet really answers, by asking <see cref="AppSettings.ConnectivityCheck"/>. Without that address it
/// never does.
/// </summary>
public sealed class InternetChecker : SceneSingleton<InternetChecker>
{
    /// <summary>Seconds after which a probe gives up.</summary>
    internal const int TimeOut = 1;

    /// <summary>Seconds for which callers are gathered, to share one probe.</summary>
    internal const float DelayOnInvoke = 0.1f;

    /// <summary>Seconds from a failed probe to the next, while someone waits for the connection.</summary>
    internal const int DelayForWaiter = 3;

    private SceneEvent<bool> _onCheckConnection = new();
    private Coroutine? _checkConnection;
    private SceneEvent _actionsForWaiter = new();
    private Coroutine? _waitConnection;

    /// <summary>Whether the device has a network. Sends nothing, and doesn't know whether the internet is behind it.</summary>
    public bool IsInternetAvailable() => ThisDevice.HasNetwork;

    /// <summary>Calls back once with the result of the next probe, never inside this call.</summary>
    public void CheckConnection(Action<bool> onConnectionAction)
    {
        _onCheckConnection.Add(onConnectionAction);
        if (_checkConnection is not { IsRunning: true })
            _checkConnection = StartCoroutine(Check());
    }

    /// <summary>Runs the action once, as soon as the internet answers, however long that takes.</summary>
    public void InvokeOnConnection(Action action)
    {
        _actionsForWaiter.Add(action);
        if (_waitConnection is not { IsRunning: true })
            _waitConnection = StartCoroutine(WaitForConnection());
    }

    /// <summary>Takes back what still waits for the connection.</summary>
    public void UnsubscribeWaitAction(Action action) => _actionsForWaiter.Remove(action);

    private IEnumerator<Wait> Check()
    {
        yield return Wait.Seconds(DelayOnInvoke);
        var probe = CreateWebRequest(AppSettings.ConnectivityCheck);
        if (probe != null)
            yield return probe.Send();

        // Who asks again from inside a callback starts the next check.
        var callers = _onCheckConnection;
        (_onCheckConnection, _checkConnection) = (new(), null);
        callers.Raise(HasConnection(probe));
    }

    private IEnumerator<Wait> WaitForConnection()
    {
        while (Enabled)
        {
            var probe = CreateWebRequest(AppSettings.ConnectivityCheck);
            if (probe != null)
                yield return probe.Send();
            if (HasConnection(probe))
            {
                var actions = _actionsForWaiter;
                (_actionsForWaiter, _waitConnection) = (new(), null);
                actions.Raise();
                yield break;
            }
            yield return Wait.Seconds(DelayForWaiter);
        }
    }

    /// <summary>Null when there is nobody to ask.</summary>
    internal static WebRequest? CreateWebRequest(string address) =>
        address == "" ? null : new WebRequest(address) { Timeout = TimeOut, StatusOnly = true };

    /// <summary>Only status 204 counts: any other answer may come from the page on which a café asks for a password.</summary>
    internal static bool HasConnection(WebRequest? request) => request is { Error: null, Status: 204 };
}
