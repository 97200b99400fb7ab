namespace Playhouse.Games.Boats;

/// <summary>
/// Lets a finger steer that stays on a button. Only a short touch presses that. The button may go before the finger does, so this stands
/// on an object that stays.
/// </summary>
internal sealed class SteerThrough : Component
{
    /// <summary>Seconds of a small child's press, though the finger steers before their end.</summary>
    private const float LongestPress = 0.8f;

    private PointerEvent? _finger;
    private float _heldTime;
    private bool _steers;

    /// <summary>The latest touch was no press.</summary>
    public bool HasSteered => _heldTime > LongestPress;

    protected override void OnFrame()
    {
        if (_finger is not { } finger || BoatFloat.instance is not { } sea)
            return;
        if (!finger.IsDown)
        {
            if (_steers)
                sea.TouchEnded(finger.Position, finger.Finger);
            (_finger, _steers) = (null, false);
            return;
        }
        _heldTime += Clock.FrameTime;
        if (_steers)
            sea.TouchMoved(finger.Position, finger.Finger);
        else if (_heldTime > HeldFinger.SlowClickDelayMax && Island.IsSeaSeen)
            _steers = sea.TouchBegan(finger.Position, finger.Finger);
    }

    public void Begin(PointerEvent pointer)
    {
        if (_finger == null)
            (_finger, _heldTime) = (pointer, 0);
    }
}
