namespace Playhouse.Books;

// How the strip of pages scrolls, and what of it can be seen.
public sealed partial class PagesPanelComponent : IBeginDrag, IDrag, IEndDrag, IPointerClick, IPointerWheel
{
    /// <summary>The share of its remaining way that it covers in a second.</summary>
    private const float CatchUpSpeed = 8;

    /// <summary>What a steady frame leaves of the speed with which it was flung.</summary>
    private const float FlingShare = 0.8f;

    /// <summary>Below this, in units, it is where it should be.</summary>
    private const float Near = 0.001f;

    /// <summary>Where the finger took hold, in the panel's own units.</summary>
    internal Vector3 pressPosition;

    /// <summary>Where the scroller was then.</summary>
    internal Vector3 startPosition;

    internal Vector3 scrollTargetPosition;

    /// <summary>Units a steady frame.</summary>
    internal Vector3 speed;

    /// <summary>How far the scroller may go, to the left and down.</summary>
    internal Rect scrollArea;

    private PointerEvent? _finger;

    /// <summary>Left, bottom, right and top of the mask that it stands in, in the world.</summary>
    private Vector4? _window;

    private Rect _felt;

    internal bool scrolling => _finger is { IsDown: true };

    private Camera? Camera => node!.scene.sceneCamera?.renderCamera;

    public void OnBeginDrag(PointerEvent pointer)
    {
        if (scrolling || Camera == null)
            return;
        _finger = pointer;
        scrollTargetPosition = scroller.LocalPosition;
        pressPosition = PlaceOf(pointer);
        MeasureScrollArea();
        startPosition = -Stretch(-scrollTargetPosition, 2);
        StopSwipes(node!.scene);
        StopSwipes(node.player.CurrentScene);
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (pointer != _finger)
            return;
        var offset = -(PlaceOf(pointer) - pressPosition + startPosition);
        scrollTargetPosition = -Stretch(horizontal ? (offset.X, 0, 0) : (0, offset.Y, 0), 0.5f);
    }

    public void OnEndDrag(PointerEvent pointer)
    {
        if (pointer != _finger)
            return;
        _finger = null;
        scrollTargetPosition = Within(scrollTargetPosition);
    }

    /// <summary>Nothing: it keeps the click from what lies behind.</summary>
    public void OnPointerClick(PointerEvent pointer) { }

    public void OnPointerWheel(PointerEvent pointer)
    {
        if (scrolling || Camera == null)
            return;
        MeasureScrollArea();
        var way = horizontal ? pointer.WheelForward : -pointer.WheelForward;
        scrollTargetPosition = Within(scrollTargetPosition - (Vector3)step * way);
    }

    private protected override void Cut(Vector4? sides)
    {
        _window = sides;
        foreach (var item in items)
            item.SetMask(sides);
        if (sides is { } window)
            FeelWithin(Rect.Between(OwnPoint(window.X, window.Y), OwnPoint(window.Z, window.W)));
    }

    /// <summary>A finger doesn't feel what the mask has cut off.</summary>
    internal bool IsOpenAt(Vector3 point) =>
        _window is not { } window || (point.X >= window.X && point.Y >= window.Y && point.X <= window.Z && point.Y <= window.W);

    /// <summary>A mask that moves along with the panel leaves this as it is.</summary>
    private void FeelWithin(Rect area)
    {
        if (Vector2.Distance(_felt.Min, area.Min) + Vector2.Distance(_felt.Max, area.Max) < Near)
            return;
        _felt = area;
        _area = BookMesh.Rectangle(area.Center, area.Size);
        meshCollider?.Mesh = _area;
    }

    private void Scroll()
    {
        if (scroller.LocalPosition == scrollTargetPosition && speed == Vector3.Zero)
            return;
        var way = scrollTargetPosition - scroller.LocalPosition;
        if (scrolling)
        {
            speed = way * FrameEasing.SteadyShare;
            scroller.LocalPosition = scrollTargetPosition;
            return;
        }
        var left = FrameEasing.LeftOf(FlingShare);
        scrollTargetPosition = Within(scrollTargetPosition + speed * (1 - left) * FlingShare / (1 - FlingShare));
        speed *= left;
        if (speed.LengthSquared < Near * Near)
            speed = Vector3.Zero;
        way = scrollTargetPosition - scroller.LocalPosition;
        scroller.LocalPosition = way.LengthSquared < Near * Near
            ? scrollTargetPosition
            : scroller.LocalPosition + way * MathF.Min(1, Clock.FrameTime * CatchUpSpeed);
    }

    /// <summary>The open page is in sight, wherever the reader has turned to.</summary>
    private void BringCurrent()
    {
        if (scrolling || Camera == null || Array.Find(items, static item => item.Active) is not { } current)
            return;
        MeasureScrollArea();
        Vector2 middle = current.Transform.LocalPosition;
        var offset = Vector2.Min(-(Vector2)scrollTargetPosition, middle - step / 2);
        scrollTargetPosition = Within(-Vector2.Max(offset, middle + step / 2 - VisibleSize));
    }

    private Vector2 VisibleSize => _window is { } window
        ? OwnPoint(window.Z, window.W) - OwnPoint(window.X, window.Y)
        : Transform.ToLocal(Camera!.FromViewport((1, 1, 0))) - Transform.ToLocal(Camera.FromViewport(Vector3.Zero));

    private void MeasureScrollArea()
    {
        var gap = horizontal ? new Vector2(step.X - size.X, 0) : new Vector2(0, step.Y - size.Y);
        var room = Vector2.Max(Vector2.Zero, gap + step * Shown - VisibleSize);
        scrollArea = horizontal ? new Rect(0, 0, room.X, 0) : new Rect(0, 0, 0, room.Y);
    }

    /// <summary>An offset beyond the ends of the way goes on slower than the finger, or is led back to that.</summary>
    private Vector3 Stretch(Vector3 offset, float factor) =>
        (BookMath.Stretch(offset.X, scrollArea.Right, factor), BookMath.Stretch(offset.Y, scrollArea.Top, factor), offset.Z);

    private Vector3 Within(Vector3 place) =>
        (Calc.Clamp(place.X, -scrollArea.Right, -scrollArea.X), Calc.Clamp(place.Y, -scrollArea.Top, -scrollArea.Y), place.Z);

    private Vector2 OwnPoint(float x, float y) => Transform.ToLocal((x, y, Transform.Position.Z));

    private Vector3 PlaceOf(PointerEvent pointer) => Transform.ToLocal(pointer.PointAt(Transform.Position.Z));

    private static void StopSwipes(Scene? scene)
    {
        foreach (var swipe in scene?.allSceneActions.OfType<SwipeAction>() ?? [])
            swipe.StopSwipe();
    }
}
