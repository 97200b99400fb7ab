namespace Playhouse.Games.Shapes;

/// <summary>A popup that leads out of the app, once the internet has answered.</summary>
public abstract class LinkPopup : PopupForm
{
    /// <summary>The number of the latest question. It also goes up when the popup goes, so that a late answer counts for nothing.</summary>
    private int _latestRequest;

    protected override void OnDeactivate()
    {
        _latestRequest++;
        base.OnDeactivate();
    }

    /// <summary>Only the latest question is answered, and only while this popup is still on top.</summary>
    protected void CheckConnection(Action<bool> answered)
    {
        var request = ++_latestRequest;
        Connection.Check(isOnline =>
        {
            if (request == _latestRequest && IsOpen && HasTop)
                answered(isOnline);
        });
    }
}
