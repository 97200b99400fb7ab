namespace Playhouse.Shell;

/// <summary>A screen whose buttons lead out of the app, once the internet has answered.</summary>
public abstract class LinkScreen : BaseScreen
{
    /// <summary>Counts up when it closes or another screen covers it: who has moved on no longer waits for a link.</summary>
    private int _moment;

    /// <summary>Without an address to ask, nobody knows that the internet is missing, and a link is simply tried.</summary>
    internal static bool CanProbe => AppSettings.ConnectivityCheck != "";

    protected override void OnEnable() => ListenUntilDisabled(Signals.Get<ScreenShowedSignal>(), MoveOn);

    protected override void OnDismissed() => MoveOn();

    protected override void OnDisable() => MoveOn();

    /// <param name="ownPage">The app's own copy, for when there is no address or no browser.</param>
    protected void OpenPage(string address, ScreenInternalID ownPage, ScreenInternalID offline) =>
        Open(address, offline, unopened: ownPage.Show);

    /// <param name="offline">Shown instead when the internet doesn't answer.</param>
    /// <param name="unopened">The address is empty, or no program took it.</param>
    protected void Open(string address, ScreenInternalID offline, Action? opened = null, Action? unopened = null)
    {
        var askedAt = _moment;
        if (address != "" && CanProbe)
            InternetChecker.Instance?.CheckConnection(Follow);
        else
            Follow(isConnected: true);

        void Follow(bool isConnected)
        {
            if (!IsOpen || askedAt != _moment)
                return;
            if (!isConnected)
                offline.Show();
            else if (address != "" && Links.Open(address))
                opened?.Invoke();
            else
                unopened?.Invoke();
        }
    }

    private void MoveOn() => _moment++;
}
