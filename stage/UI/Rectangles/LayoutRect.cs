namespace Stage;

/// <summary>
/// A rectangle of the interface: held by two anchors in its parent's rectangle, which lie together or stretch it.
/// Its origin, on which it turns and from which children count, is the pivot.
/// </summary>
public partial class LayoutRect : Transform
{
    private Vector2 _lowerAnchor = (0.5f, 0.5f);
    private Vector2 _upperAnchor = (0.5f, 0.5f);
    private Vector2 _pivot = (0.5f, 0.5f);
    private Vector2 _anchoredPosition;
    private Vector2 _extraSize = (100, 100);
    private Vector2 _size = (100, 100);
    private SceneEvent? _resized;
    private bool _isHeld;

    /// <summary>In shares of the parent's rectangle: where its lower left corner is held.</summary>
    public Vector2 LowerAnchor
    {
        get => _lowerAnchor;
        set
        {
            _lowerAnchor = value;
            Arrange();
        }
    }

    /// <summary>In shares of the parent's rectangle: where its upper right corner is held.</summary>
    public Vector2 UpperAnchor
    {
        get => _upperAnchor;
        set
        {
            _upperAnchor = value;
            Arrange();
        }
    }

    /// <summary>The point on which it turns, in shares of its own rectangle.</summary>
    public Vector2 Pivot
    {
        get => _pivot;
        set
        {
            if (_pivot == value)
                return;
            _pivot = value;
            Arrange();
            ArrangeChildren();
        }
    }

    /// <summary>The way to the pivot, from the same share of the area between the anchors.</summary>
    public Vector2 AnchoredPosition
    {
        get => _anchoredPosition;
        set
        {
            if (_anchoredPosition == value)
                return;
            _anchoredPosition = value;
            Arrange();
        }
    }

    /// <summary>What it is larger than the area between its anchors; negative when it is smaller.</summary>
    public Vector2 ExtraSize
    {
        get => _extraSize;
        set
        {
            if (_extraSize == value)
                return;
            _extraSize = value;
            HasStatedSize = true;
            Arrange();
        }
    }

    /// <summary>Setting it keeps the anchors. Negative sizes are kept as they are.</summary>
    [NotCopied]
    public Vector2 Size
    {
        get => _size;
        set
        {
            HasStatedSize = true;
            SetSize(value, LayoutMark.Needed);
        }
    }

    /// <summary>From the lower anchor to the lower left corner.</summary>
    [NotCopied]
    public Vector2 LowerOffset
    {
        get => _anchoredPosition - Vector2.Scale(_extraSize, _pivot);
        set => SetOffsets(value, UpperOffset);
    }

    /// <summary>From the upper anchor to the upper right corner.</summary>
    [NotCopied]
    public Vector2 UpperOffset
    {
        get => _anchoredPosition + Vector2.Scale(_extraSize, Vector2.One - _pivot);
        set => SetOffsets(LowerOffset, value);
    }

    /// <summary>The rectangle in its own space, around the pivot.</summary>
    public Rect Shape => new(-_size.X * _pivot.X, -_size.Y * _pivot.Y, _size.X, _size.Y);

    /// <summary>The upright box around its corners.</summary>
    public Bounds WorldBounds => World.BoundsOf(Shape);

    /// <summary>Raised inside the call that changes its size, when everything below it is in place.</summary>
    public SceneEvent Resized
    {
        get => _resized ??= new SceneEvent();
        set => _resized = value;
    }

    /// <summary>While false, the picture on it may give it its own size.</summary>
    internal bool HasStatedSize { get; private set; }

    /// <summary>Lower left, upper left, upper right, lower right, in the world.</summary>
    public void GetCorners(Span<Vector3> corners)
    {
        var shape = Shape;
        ref readonly var world = ref World;
        corners[0] = world.Point(shape.X, shape.Y);
        corners[1] = world.Point(shape.X, shape.Top);
        corners[2] = world.Point(shape.Right, shape.Top);
        corners[3] = world.Point(shape.Right, shape.Y);
    }

    /// <summary>Where a pointer meets its plane, in its own space; false when it is seen from the side.</summary>
    public bool PointUnder(PointerEvent pointer, out Vector2 point) => World.Meet(pointer.Ray, out point);

    /// <summary>Holds it at one edge of its parent, this far inside and this large across that edge.</summary>
    public void PlaceFrom(RectEdge edge, float inset, float size)
    {
        HasStatedSize = true;
        PlaceFrom(edge, inset, size, LayoutMark.Needed);
    }

    internal void PlaceFrom(RectEdge edge, float inset, float size, LayoutMark mark)
    {
        var axis = edge is RectEdge.Left or RectEdge.Right ? Axis.X : Axis.Y;
        var isFar = edge is RectEdge.Right or RectEdge.Top;
        var (share, pivot) = (isFar ? 1 : 0, _pivot.On(axis));
        _lowerAnchor = _lowerAnchor.With(axis, share);
        _upperAnchor = _upperAnchor.With(axis, share);
        _extraSize = _extraSize.With(axis, size);
        _anchoredPosition = _anchoredPosition.With(axis, isFar ? -inset - size * (1 - pivot) : inset + size * pivot);
        Arrange(mark);
    }

    internal void SetSize(Vector2 size, LayoutMark mark)
    {
        _extraSize = size - Vector2.Scale(_upperAnchor - _lowerAnchor, ParentShape.Size);
        Arrange(mark);
    }

    /// <summary>Takes size and pose from its canvas, until <see cref="LetGo"/>; what was stated stays known.</summary>
    internal void Hold(Vector2 size, Vector3 position, Quaternion rotation, float scale)
    {
        _isHeld = true;
        Rotation = rotation;
        Scale = Scale.WithX(scale).WithY(scale);
        MoveSilently(Parent == null ? position : Parent.ToLocal(position));
        Resize(size, LayoutMark.Needed);
    }

    internal void LetGo()
    {
        if (!_isHeld)
            return;
        _isHeld = false;
        (Scale, LocalRotation) = (Vector3.One, Quaternion.Identity);
        Arrange();
    }

    internal override void Place(Vector3 at)
    {
        AnchoredPosition = at;
        LocalPosition = LocalPosition.WithZ(at.Z);
    }

    internal override void OnParentChanged()
    {
        if (SceneObject.IsGone)
            return;
        Group = SceneObject.Get<LayoutGroup>();
        TakeOwnSize();
        Arrange();
        SceneObject.Get<Canvas>()?.Fit();
        TellGroups();
    }

    internal override void LinkInPlace(Transform? parent)
    {
        var size = _size;
        base.LinkInPlace(parent);
        SetSize(size, LayoutMark.Needed);
    }

    internal override void CopyBasics(Component source)
    {
        base.CopyBasics(source);
        var rect = (LayoutRect)source;
        _lowerAnchor = rect._lowerAnchor;
        _upperAnchor = rect._upperAnchor;
        _pivot = rect._pivot;
        _anchoredPosition = rect._anchoredPosition;
        _extraSize = rect._extraSize;
        HasStatedSize = rect.HasStatedSize;
        Arrange();
    }

    /// <summary>A picture on it has a size of its own, which holds until somebody states one.</summary>
    internal void TakeOwnSize()
    {
        if (!HasStatedSize && SceneObject.Get<UiElement>()?.OwnSize is { } size)
            SetSize(size, LayoutMark.Needed);
    }

    private protected override void OnMoved()
    {
        if (!_isHeld)
            _anchoredPosition = (Vector2)LocalPosition - AnchorPoint(ParentShape);
    }

    private Rect ParentShape => Parent is LayoutRect parent ? parent.Shape : default;

    private Vector2 AnchorPoint(Rect area) =>
        area.PointAt(_lowerAnchor + Vector2.Scale(_upperAnchor - _lowerAnchor, _pivot));

    private void SetOffsets(Vector2 lower, Vector2 upper)
    {
        HasStatedSize = true;
        _extraSize = upper - lower;
        _anchoredPosition = lower + Vector2.Scale(_extraSize, _pivot);
        Arrange();
    }

    private void Arrange(LayoutMark mark = LayoutMark.Needed)
    {
        if (_isHeld)
            return;
        var area = ParentShape;
        MoveSilently(((Vector3)(AnchorPoint(area) + _anchoredPosition)).WithZ(LocalPosition.Z));
        Resize(Vector2.Scale(_upperAnchor - _lowerAnchor, area.Size) + _extraSize, mark);
    }

    private void Resize(Vector2 size, LayoutMark mark)
    {
        if (_size == size)
            return;
        _size = size;
        ArrangeChildren();
        if (mark == LayoutMark.Needed)
            MarkIfArranged();
        _resized?.Raise();
    }

    private void ArrangeChildren()
    {
        // A listener to a size may change the list.
        for (var i = 0; i < ChildList.Count; i++)
            if (ChildList[i] is LayoutRect child)
                child.Arrange();
    }
}
