namespace Playhouse.Games.Boats;

/// <summary>Something at sea that answers a tap. A longer touch goes to the water, and pushes the boat.</summary>
public sealed class OnObjectClick : Component, IDragTouchable
{
    internal readonly SceneEvent _onClick = new();

    private const float PressSeconds = 0.2f;

    private bool _clicked;
    private bool _touchBegan;
    private bool _floatBegan;

    /// <summary>Any touch is either a tap or a press.</summary>
    public float ClickSeconds => PressSeconds;

    public bool IsEnabled() => Enabled;

    public void AddClickEvent(Action? action)
    {
        if (action != null)
            _onClick.Add(action);
    }

    public void OnTouchBegan(Vector3 screenPosition, int fingerId)
    {
        (_clicked, _touchBegan) = (false, true);
        CancelDelays();
        Delay(() => PushBoat(screenPosition, fingerId), PressSeconds);
    }

    public void OnTouchMoved(Vector3 screenPosition, int fingerId)
    {
        if (_floatBegan)
            BoatFloat.instance?.TouchMoved(ToPixel(screenPosition), fingerId);
    }

    public void OnTouchEnded(Vector3 screenPosition, int fingerId)
    {
        _touchBegan = false;
        if (!_floatBegan)
            return;
        _floatBegan = false;
        BoatFloat.instance?.TouchEnded(ToPixel(screenPosition), fingerId);
    }

    public void OnClick()
    {
        if (BoatsManager.instance is not { isBoatInitialized: true })
            return;
        _clicked = true;
        _onClick.Raise();
    }

    private void PushBoat(Vector3 screenPosition, int fingerId)
    {
        if (!_clicked && _touchBegan && BoatFloat.instance is { } sea)
            _floatBegan = sea.TouchBegan(ToPixel(screenPosition), fingerId);
    }

    private static Vector2 ToPixel(Vector3 screenPosition) => (screenPosition.X, screenPosition.Y);
}
