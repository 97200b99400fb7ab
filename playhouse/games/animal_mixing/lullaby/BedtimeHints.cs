namespace Playhouse.Games.AnimalMixing;

/// <summary>
/// Has the hand pull the blanket, then the lamp's cord: at once for a child who is new to the game, else only after a pause.
/// </summary>
internal sealed class BedtimeHints : Component
{
    internal LullabyController _controller = null!;

    // Where the hand takes hold, and how far it pulls.
    internal Transform _blanket = null!;
    internal Vector2 _blanketWay;
    internal Transform _cord = null!;
    internal Vector2 _cordWay;

    /// <summary>Seconds without a touch, on top of those that the hand waits by itself.</summary>
    internal float _pause = 4;

    private Transform? _shown;
    private float _idleTime;

    private Transform? LeftToDo => !_controller.IsCovered ? _blanket : !_controller.IsLightOff ? _cord : null;

    protected override void OnFrame()
    {
        _idleTime = Touches.Count > 0 ? 0 : _idleTime + Clock.FrameTime;
        var next = _idleTime > (GameWithLoadableAssetInitializer.Instance.IsPassTutorial ? _pause : 0) ? LeftToDo : null;
        if (next == _shown)
            return;
        _shown = next;
        Show(TutorialDrag.instance!, next);
    }

    private void Show(TutorialDrag hand, Transform? handle)
    {
        if (handle == null)
        {
            hand.StopFingerTutorial();
            return;
        }
        hand.end = (Vector2)handle.Position + (handle == _blanket ? _blanketWay : _cordWay);
        hand.PlayFingerAnimation(handle);
    }
}
