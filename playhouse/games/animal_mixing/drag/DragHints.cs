namespace Playhouse.Games.AnimalMixing;

/// <summary>
/// Chooses when the hand helps, and with what: after every touch until the child has got one thing right, then only after a pause.
/// </summary>
internal sealed class DragHints : Component
{
    internal DragObject[] _things = [];

    /// <summary>Seconds without a touch, on top of those that the hand waits by itself.</summary>
    internal float _pause = 4;

    private DragObject? _shown;
    private float _idleTime;
    private bool _hasUnderstood;

    protected override void OnWake()
    {
        foreach (var thing in _things)
            thing.Pasted.Add(() => _hasUnderstood = true);
    }

    protected override void OnFrame()
    {
        _idleTime = Touches.Count > 0 ? 0 : _idleTime + Clock.FrameTime;
        var offered = _idleTime > (_hasUnderstood ? _pause : 0) ? Array.Find(_things, static thing => thing.IsOnOffer) : null;
        if (offered == _shown)
            return;
        _shown = offered;
        Show(TutorialDrag.instance!, offered);
    }

    private static void Show(TutorialDrag hand, DragObject? thing)
    {
        if (thing == null)
        {
            hand.StopFingerTutorial();
            return;
        }
        hand.end = thing.Goal;
        hand.PlayFingerAnimation(thing.Transform);
    }
}
