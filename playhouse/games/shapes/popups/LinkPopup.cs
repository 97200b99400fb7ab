namespace Playhouse.Games.Shapes;

/// <summary>A popup that leads out of the app, once the internet has answered.</summary>
public abstract class LinkPopup : PopupForm
{
    internal string _connectionAlertPopupName = ConnectionAlertPopup.TypeName;

    /// <summary>The number of the latest question. It also goes up when the popup goes, so that a late answer counts for nothing.</summary>
    private int _latestRequest;

    protected override void OnDeactivate()
    {
        _latestRequest++;
        base.OnDeactivate();
    }

    /// <summary>Goes on if the internet answers, and tells otherwise that it doesn't.</summary>
    protected void IfOnline(Action goOn) => CheckConnection(isOnline =>
    {
        if (isOnline)
            goOn();
        else
            Show(_connectionAlertPopupName);
    });

    /// <param name="address">The address on the web, if there is one.</param>
    /// <param name="ownPage">The form that is shown in its place.</param>
    /// <param name="opened">Runs when a browser has taken the address.</param>
    protected void OpenPage(string? address, string ownPage, Action? opened = null)
    {
        if (string.IsNullOrEmpty(address))
            Manager?.Activate(ownPage);
        else
            CheckConnection(isOnline =>
            {
                if (isOnline && Links.OpenPage(address))
                    opened?.Invoke();
                else
                    Manager?.Activate(ownPage);
            });
    }

    /// <summary>Begins a letter to the publisher, and closes once a mail program has taken it.</summary>
    protected void WriteLetter()
    {
        if (Configurations.Get<MailConfiguration>(nameof(MailConfiguration)) is { } mail && Links.Open(mail.GetMailRequest()))
            Hide();
    }

    /// <summary>Only the latest question is answered, and only while this popup is still on top.</summary>
    private void CheckConnection(Action<bool> answered)
    {
        var request = ++_latestRequest;
        Connection.Check(isOnline =>
        {
            if (request == _latestRequest && IsOpen && HasTop)
                answered(isOnline);
        });
    }
}
