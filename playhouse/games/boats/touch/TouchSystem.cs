using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>Gives a finger that comes down on a draggable thing to that one thing, until it is lifted.</summary>
public sealed class TouchSystem : SoleComponent<TouchSystem>
{
    /// <summary>The layers of draggable things.</summary>
    internal int touchMask;

    /// <summary>Pixels. What touches with a larger radius is no finger.</summary>
    internal float touchRadiusFilter = 100;

    private readonly List<Fingered> fingereds = [];
    private readonly List<Collider> _hits = [];

    /// <summary>Switched off, it lets go of everything.</summary>
    public bool IsActive
    {
        get;
        set
        {
            field = value;
            if (!value)
                LetGo();
        }
    } = true;

    protected override void OnWake()
    {
        Publish();
        Touches.MultiTouch = false;
    }

    protected override void OnFrame()
    {
        if (IsActive)
            MakeDetectionTouch();
    }

    protected override void OnPause(bool paused)
    {
        if (!paused)
            LetGo();
    }

    public bool Holds(int finger) => HeldFinger.Find(fingereds, finger) != null;

    /// <summary>Whether a finger holds something there.</summary>
    public bool HoldsNear(Vector2 place, float distance)
    {
        foreach (var held in fingereds)
            if (held.Obj is Component thing && thing.Alive() != null && Vector2.Distance(thing.Transform.Position, place) < distance)
                return true;
        return false;
    }

    public void MakeDetectionTouch()
    {
        foreach (ref readonly var touch in Touches.All)
            Follow(touch);
        // A finger that rests still leads: what it holds may be far behind.
        for (var i = 0; i < fingereds.Count; i++)
            fingereds[i].Obj.OnTouchMoved(fingereds[i].Pos, fingereds[i].FingerId);
    }

    /// <summary>All draggable things below the first finger, the nearest first.</summary>
    public IReadOnlyList<Collider> GetLastRaycastAll()
    {
        if (Touches.Count > 0)
            TouchProbe.FindColliders(Touches.Position, touchMask, _hits);
        else
            _hits.Clear();
        return _hits;
    }

    private void Follow(in Touch touch)
    {
        var held = HeldFinger.Find(fingereds, touch.Finger);
        if (touch.HasEnded)
            End(held, touch);
        else if (touch.Phase == TouchPhase.Began)
            Begin(touch);
        else
            held?.Pos = touch.Position;
    }

    private void Begin(in Touch touch)
    {
        if (touch.Radius > touchRadiusFilter || TouchProbe.IsOnElement(touch.Position))
            return;
        TouchProbe.FindColliders(touch.Position, touchMask, _hits);
        if (_hits.Count == 0 || _hits[0].Get<IDragTouchable>() is not { } thing)
            return;
        var held = new Fingered(thing, touch.Finger, touch.Position);
        fingereds.Add(held);
        thing.OnTouchBegan(held.Pos, held.FingerId);
    }

    private void End(Fingered? held, in Touch touch)
    {
        if (held == null)
            return;
        fingereds.Remove(held);
        held.Obj.OnTouchEnded(touch.Position, held.FingerId);
        if (held.IsClickWithin(held.Obj.ClickSeconds))
            held.Obj.OnClick();
    }

    private void LetGo()
    {
        foreach (var held in fingereds)
            held.Obj.OnTouchEnded(held.Pos, held.FingerId);
        fingereds.Clear();
    }
}
