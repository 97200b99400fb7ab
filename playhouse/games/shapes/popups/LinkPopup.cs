namespace Playhouse.Games.Shapes;

/// <summary>A popup that leads out of the app, once the internet has answered.</summary>
public abstract class LinkPopup : PopupForm
{
    /// <summary>Counts up with each question, and when the popup goes.</summary>
    private int _moment;

    protected override void OnDeactivate()
    {
        _moment++;
        base.OnDeactivate();
    }

    /// <summary>Only the latest question is answered, and only while this popup is still on top.</summary>
    protected void CheckConnection(Action<bool> answered)
    {
        var askedAt = ++_moment;
        Connection.Check(isOnline =>
        {
            if (askedAt == _moment && IsOpen && HasTop)
                answered(isOnline);
        });
    }
}
