namespace Stage;

/// <summary>
/// Lets a finger move a content rectangle that is larger than the viewport, which cuts off the rest. Inside another scroll
/// view it leaves it the drags that go the other way.
/// </summary>
public partial class ScrollView : Component, IBeforeDrag, IBeginDrag, IDrag, IEndDrag, IPointerWheel
{
    // In pixels and pixels a second: less than that nobody sees.
    private const float NearEnough = 2;
    private const float SlowEnough = 1;
    private const float PositionTolerance = 0.01f;

    private const float WheelSeconds = 0.35f;
    private const float ChildSeconds = 0.5f;
    private const float StepSeconds = 0.6f;

    private (ScrollBounds Bounds, Vector2 At) _told;
    private Vector2 _lastAt;
    private Vector2 _velocity;
    private bool _passesChildren;
    private bool _isLed;
    private ScrollGlide? _glide;
    private WheelNotches _notches;
    private Vector2 _dragPoint;
    private Vector2 _dragFrom;
    private PointerEvent? _drag;
    private SceneObject? _dragTarget;
    private ScrollView? _outer;
    private PointerEvent? _outerDrag;

    /// <summary>What moves; by itself the first rectangle below the viewport.</summary>
    public LayoutRect? Content
    {
        get => field ??= IsAttached ? View.ChildList.Find(static c => c is LayoutRect) as LayoutRect : null;
        set;
    }

    /// <summary>What it is seen through; by itself the view's own rectangle.</summary>
    public LayoutRect? Viewport { get; set; }

    /// <summary>What lies outside of the viewport isn't seen.</summary>
    public bool Clips { get; set; } = true;

    /// <summary>It scrolls sideways.</summary>
    public bool Horizontal { get; set; } = true;

    /// <summary>It scrolls up and down.</summary>
    public bool Vertical { get; set; } = true;

    public ScrollEdges Edges { get; set; } = ScrollEdges.Elastic;

    /// <summary>About how many seconds the way back from beyond an edge takes.</summary>
    public float Elasticity { get; set; } = 0.1f;

    /// <summary>It goes on moving after the finger has left.</summary>
    public bool Inertia { get; set; } = true;

    /// <summary>The share of its speed that is left after a second.</summary>
    public float Deceleration { get; set; } = 0.135f;

    /// <summary>Pixels for each notch of the wheel; where it rests on children, a notch is a child. 0 leaves the wheel to others.</summary>
    public float WheelStep { get; set; } = 120;

    /// <summary>
    /// A <see cref="WheelStep"/> is an item, such as a picture: the wheel goes on by whole ones, no faster than a child can follow.
    /// </summary>
    public bool StepsAreItems { get; set; }

    /// <summary>Comes to rest only whole <see cref="WheelStep"/>s away from its upper left end, however it was dragged or thrown.</summary>
    public bool SnapsToSteps { get; set; }

    /// <summary>Content that fits into the viewport can't be moved.</summary>
    public bool HoldsWhatFits { get; set; }

    /// <summary>
    /// Comes to rest with the nearest child of the content at the viewport's pivot, sideways. Scenery without a <see cref="LayoutRect"/>
    /// passes by.
    /// </summary>
    public bool SnapsToChildren { get; set; }

    /// <summary>
    /// Pushed faster than this, in pixels a second, it passes children by until it is slower, and so goes further than the next one.
    /// </summary>
    public float PassingSpeed { get; set; } = float.PositiveInfinity;

    /// <summary>The index of the child on which it rests or will rest; -1 for none.</summary>
    public int SnappedChild { get; private set; } = -1;

    public bool IsDragging => _drag != null;

    public bool IsGliding => _glide != null;

    /// <summary>In pixels a second.</summary>
    [NotCopied]
    public Vector2 Velocity
    {
        get => _velocity;
        set
        {
            _velocity = value;
            _passesChildren = true;
        }
    }

    /// <summary>How far it is scrolled, from (0, 0) with the content's lower left in view to (1, 1) with its upper right.</summary>
    [NotCopied]
    public Vector2 Share
    {
        get => Bounds.Share;
        set
        {
            SetShare(Axis.X, value.X);
            SetShare(Axis.Y, value.Y);
        }
    }

    /// <summary>Sideways alone, from 0 at the left to 1 at the right.</summary>
    [NotCopied]
    public float HorizontalShare { get => Share.X; set => SetShare(Axis.X, value); }

    /// <summary>Upwards alone, from 0 at the bottom to 1 at the top.</summary>
    [NotCopied]
    public float VerticalShare { get => Share.Y; set => SetShare(Axis.Y, value); }

    /// <summary>Raised with <see cref="Share"/> whenever it, the content or the viewport has changed.</summary>
    public SceneEvent<Vector2> Moved { get; set; } = new();

    /// <summary>A drag or a glide begins; <see cref="Ended"/> answers it.</summary>
    public SceneEvent Started { get; set; } = new();

    public SceneEvent Ended { get; set; } = new();

    /// <summary>It will rest on another child, whose index this is.</summary>
    public SceneEvent<int> SnappedChildChanged { get; set; } = new();

    /// <summary>Goes there and stops; the position is the content's anchored one.</summary>
    public void GlideTo(Vector2 position, float seconds, Ease ease = Ease.OutExpo)
    {
        if (Content == null)
            return;
        // What speed is left, as when a tap has caught it between two children, would lead it on from there.
        StopMovement();
        Started.Raise();
        _glide = new ScrollGlide(Content.AnchoredPosition, position, seconds, ease);
        if (seconds <= 0)
            Glide(0);
    }

    /// <summary>
    /// Brings a child of the content to the middle of the viewport, as far as the ends allow, or sideways to where it will rest.
    /// </summary>
    public void CenterOn(LayoutRect child, float seconds = 0)
    {
        if (Content == null)
            return;
        SceneObject.Host.Ui.Layouts.Rebuild();
        var way = View.Shape.Center - (Vector2)View.ToLocal(child.ToWorld(child.Shape.Center));
        way = new Vector2(Scrolls(Axis.X) ? way.X : 0, Scrolls(Axis.Y) ? way.Y : 0);
        way += OffsetAfter(way);
        if (SnapsToChildren)
            way.X = WayToRestOn(child);
        GlideTo(Content.AnchoredPosition + way, seconds);
    }

    /// <summary>For code that moves the content frame by frame: in this frame neither inertia nor an elastic edge pulls at it.</summary>
    public void MoveContentTo(Vector2 position)
    {
        if (Content == null)
            return;
        StopMovement();
        MoveContent(Edges == ScrollEdges.Clamped ? WithinEdges(position) : position);
        _isLed = true;
    }

    /// <summary>The nearest anchored position at which the edges let the content rest.</summary>
    public Vector2 WithinEdges(Vector2 position) =>
        Content == null ? position : position + OffsetAfter(position - Content.AnchoredPosition);

    /// <summary>Stands still at once.</summary>
    public void StopMovement()
    {
        _velocity = Vector2.Zero;
        EndMotion();
    }

    /// <summary>There is something to scroll.</summary>
    public bool CanScroll => Scrolls(Axis.X) || Scrolls(Axis.Y);

    /// <summary>It scrolls on this axis, and there is something to scroll.</summary>
    public bool Scrolls(Axis axis) =>
        (axis == Axis.X ? Horizontal : Vertical) && (!HoldsWhatFits || Bounds.HiddenOn(axis) > PositionTolerance);

    private LayoutRect View => Viewport ?? SceneObject.Rect;

    private ScrollBounds Bounds => Content == null ? default : ScrollBounds.Of(View, Content);

    internal override void Enter()
    {
        SceneObject.Host.Ui.ScrollViews.Add(this);
        _outer = SceneObject.Parent?.GetAbove<ScrollView>();
        var view = View.SceneObject;
        if (Clips && view.Get<ClipRect>() == null)
            view.Add<ClipRect>();
        // Fingers must find it between its children too.
        if (view.Get<UiElement>() == null)
            view.Add<PointerArea>();
    }

    internal override void Leave()
    {
        SceneObject.Host.Ui.ScrollViews.Remove(this);
        StopMovement();
        EndDrag();
        if (_outerDrag != null)
            _outer?.OnEndDrag(_outerDrag);
        _outerDrag = null;
    }

    private void SetShare(Axis axis, float share)
    {
        if (Content == null)
            return;
        SceneObject.Host.Ui.Layouts.Rebuild();
        var way = Bounds.WayToShare(axis, share);
        if (MathF.Abs(way) <= PositionTolerance)
            return;
        Content.AnchoredPosition = Content.AnchoredPosition.With(axis, Content.AnchoredPosition.On(axis) + way);
        _velocity = _velocity.With(axis, 0);
    }

    private void EndMotion()
    {
        if (_glide == null)
            return;
        _glide = null;
        Ended.Raise();
    }
}
