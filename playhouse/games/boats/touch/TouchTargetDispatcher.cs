using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>
/// Offers each finger that no draggable thing has taken to all targets below it. Those of a low priority number come first, and several
/// may take the same finger.
/// </summary>
public sealed class TouchTargetDispatcher : SoleComponent<TouchTargetDispatcher>
{
    /// <summary>Pixels. What touches with a larger radius is no finger.</summary>
    internal float touchRadiusFilter = 100;

    /// <summary>0 stands for that of the <see cref="TouchSystem"/>.</summary>
    internal int _touchMask;

    private readonly List<TouchTargetInfo> _targets = [];
    private readonly List<TouchTargetInfo> _copy = [];
    private readonly List<ITouchTarget> targetedHandlersToDel = [];
    private readonly List<Collider> _hits = [];

    /// <summary>Fingers that came down on a button: they are for no target, wherever they slide.</summary>
    private readonly HashSet<int> _pressing = [];

    public static TouchTargetDispatcher? Instance => instance;

    protected override void OnWake() => Publish();

    protected override void OnFrame()
    {
        if (_targets.Count > 0)
            MakeDetectionTouch();
        ClearDelList();
    }

    /// <summary>A target that was removed in the same frame stays.</summary>
    public void AddTargetedDelegate(ITouchTarget target, int touchPriority, bool swallowsTouches)
    {
        targetedHandlersToDel.Remove(target);
        if (_targets.Exists(known => known.Target == target))
            return;
        var place = _targets.FindIndex(known => known.TouchPriority > touchPriority);
        _targets.Insert(place < 0 ? _targets.Count : place, new TouchTargetInfo(target, touchPriority, swallowsTouches));
    }

    /// <summary>Takes effect at the end of the frame.</summary>
    public void RemoveDelegate(ITouchTarget target) => targetedHandlersToDel.Add(target);

    public void RemoveAllDelegates() => _targets.Clear();

    public void MakeDetectionTouch()
    {
        foreach (ref readonly var touch in Touches.All)
            switch (touch.Phase)
            {
                case TouchPhase.Began when touch.Radius <= touchRadiusFilter:
                    TouchBegan(touch.Position, touch.Finger);
                    break;
                case TouchPhase.Began:
                    break;
                case TouchPhase.Ended:
                    TouchEnded(touch.Position, touch.Finger);
                    break;
                case TouchPhase.Cancelled:
                    TouchCanceled(touch.Position, touch.Finger);
                    break;
                default:
                    TouchMoved(touch.Position, touch.Finger);
                    break;
            }
    }

    /// <summary>Offers the fingers that are down to a target that wasn't ready for them when they came.</summary>
    public void OfferAgain(ITouchTarget target)
    {
        foreach (ref readonly var touch in Touches.All)
        {
            var isTaken = _pressing.Contains(touch.Finger) || TouchSystem.instance?.Holds(touch.Finger) == true;
            if (isTaken || touch.HasEnded || touch.Radius > touchRadiusFilter || !FindBelow(touch.Position))
                continue;
            foreach (var hit in _hits)
                if (hit.Get<ITouchTarget>() == target)
                    Offer(target, touch.Position, touch.Finger);
        }
    }

    /// <summary>Offers a finger to one target, wherever that is.</summary>
    public void Offer(ITouchTarget target, Vector2 position, int finger)
    {
        foreach (var info in CopyTargets())
        {
            if (info.Target != target || info.Find(finger) != null || !target.TouchBegan(position, finger))
                continue;
            info.Take(finger, position);
            if (info.SwallowsTouches)
                return;
        }
    }

    /// <returns>False where no target is asked: on a button, a draggable thing or nothing.</returns>
    public bool TouchBegan(Vector2 position, int finger)
    {
        _pressing.Remove(finger);
        if (TouchProbe.IsOnButton(position))
        {
            _pressing.Add(finger);
            return false;
        }
        if (TouchProbe.IsOnHelm(position) && BoatFloat.instance is { } sea)
        {
            Offer(sea, position, finger);
            return true;
        }
        if (!FindBelow(position))
            return false;
        foreach (var hit in _hits)
            if (hit.Get<ITouchTarget>() is { } target)
                Offer(target, position, finger);
        return true;
    }

    public void TouchMoved(Vector2 position, int finger)
    {
        foreach (var info in CopyTargets())
        {
            if (info.Find(finger) is not { } held)
                continue;
            held.Pos = position;
            info.Target.TouchMoved(position, finger);
        }
    }

    public void TouchEnded(Vector2 position, int finger)
    {
        foreach (var info in CopyTargets())
        {
            if (info.Release(finger) is not { } held)
                continue;
            info.Target.TouchEnded(position, finger);
            if (held.IsClickWithin(info.Target.ClickSeconds))
                info.Target.TouchClick(position, finger);
        }
    }

    public void TouchCanceled(Vector2 position, int finger)
    {
        foreach (var info in CopyTargets())
            if (info.Release(finger) != null)
                info.Target.TouchCanceled(position, finger);
    }

    /// <returns>False where there is nothing, or a draggable thing that gets the finger.</returns>
    private bool FindBelow(Vector2 position)
    {
        TouchProbe.FindColliders(position, _touchMask != 0 ? _touchMask : TouchSystem.instance?.touchMask ?? 0, _hits);
        return _hits.Count > 0 && !_hits.Exists(static hit => hit.Get<IDragTouchable>() is { } thing && thing.IsEnabled());
    }

    /// <summary>The targets of this moment: a call to one of them may add others.</summary>
    private List<TouchTargetInfo> CopyTargets()
    {
        _copy.Clear();
        _copy.AddRange(_targets);
        return _copy;
    }

    private void ClearDelList()
    {
        foreach (var target in targetedHandlersToDel)
            _targets.RemoveAll(info => info.Target == target);
        targetedHandlersToDel.Clear();
    }
}
