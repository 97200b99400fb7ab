namespace Playhouse.Shell;

/// <summary>Tells when the scroll view on its object is tapped rather than moved.</summary>
public sealed class ScrollStopHandler : Component, IPointerDown, IPointerUp
{
    /// <summary>The longest way that still counts as a tap, as a share of what the view can scroll.</summary>
    private const float LongestWay = 0.02f;

    private static readonly PerRun<SceneEvent> _onStopScrolling = new(static () => new());

    private ScrollView _scrollRect = null!;
    private Vector2 _startPosition;

    public static IEventSource<Action> OnStopScrolling => _onStopScrolling.Value;

    protected override void OnWake() => _scrollRect = Get<ScrollView>()!;

    public void OnPointerDown(PointerEvent pointer) => _startPosition = _scrollRect.Share;

    public void OnPointerUp(PointerEvent pointer)
    {
        if ((_scrollRect.Share - _startPosition).Length >= LongestWay)
            return;
        Log.Info("Detect scroll view stop after tap!");
        _onStopScrolling.Value.Raise();
    }
}
