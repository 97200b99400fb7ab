namespace Playhouse.Gameplay;

/// <summary>
/// Knows the items of the <see cref="ScrollView"/> on its object, and which of them is at the view's pivot. A
/// <see cref="UiSnapScroll"/> and a <see cref="UiInfiniteScroll"/> beside it build on that.
/// </summary>
public class UiScrollBase : Component, IBeginDrag, IEndDrag
{
    internal bool _initByUser;
    internal float _offset;

    private readonly List<LayoutRect> _items = [];
    private LayoutRect _content = null!;
    private bool _hasConfigurated;
    private bool _hasInfinite;
    private PointerEvent? _drag;

    /// <summary>Raised for the finger that the view follows; others that join it don't count.</summary>
    public event Action<PointerEvent>? BeginDrag;

    /// <summary>Answers <see cref="BeginDrag"/>, however the drag ends.</summary>
    public event Action<PointerEvent>? EndDrag;

    public ScrollView ScrollRect { get; private set; } = null!;

    public ScrollType ScrollType { get; private set; }

    public IReadOnlyList<LayoutRect> Items => _items;

    /// <summary>The index of the item that was last within half an <see cref="Offset"/> of the pivot.</summary>
    public int CurrentId { get; private set; }

    /// <summary>The length of the row.</summary>
    public float DistanceEdge { get; private set; }

    /// <summary>Half the length of the row: an endless one has no item farther out.</summary>
    public float DisableEdge => DistanceEdge / 2;

    /// <summary>
    /// The distance of two items in pixels. It takes only positive values, and counts only before <see cref="Configure"/>.
    /// </summary>
    public float Offset
    {
        get => _offset;
        set => _offset = value > 0 ? value : _offset;
    }

    /// <summary>1 when the items follow each other along the axis, -1 when against it, as down a column.</summary>
    internal int Direction { get; private set; } = 1;

    internal bool IsDragged => _drag?.DragTarget != null;

    protected override void OnWake()
    {
        if (!_initByUser)
            Init();
        OnAwakened();
    }

    protected override void OnStart() => OnStarted();

    public virtual void OnBeginDrag(PointerEvent pointer)
    {
        if (IsDragged)
            return;
        _drag = pointer;
        BeginDrag?.Invoke(pointer);
    }

    public virtual void OnEndDrag(PointerEvent pointer)
    {
        if (pointer != _drag)
            return;
        _drag = null;
        EndDrag?.Invoke(pointer);
    }

    /// <summary>Takes the content's children as its items. A panel may call it each time it is shown.</summary>
    public void Init()
    {
        ScrollRect = Get<ScrollView>()
            ?? throw new InvalidOperationException($"\"{SceneObject.Name}\" has nothing to scroll: add a ScrollView to it");
        _content = ScrollRect.Content
            ?? throw new InvalidOperationException($"\"{SceneObject.Name}\" has nothing to scroll: give its ScrollView a content");
        ScrollType = ScrollRect.Vertical ? ScrollType.Vertical : ScrollType.Horizontal;
        ScrollRect.Moved.Remove(OnScroll);
        ScrollRect.Moved.Add(OnScroll);
        ScrollRect.Ended.Remove(OnViewLetGo);
        ScrollRect.Ended.Add(OnViewLetGo);
        _items.Clear();
        _items.AddRange(_content.Children.OfType<LayoutRect>());

        var infinite = Get<UiInfiniteScroll>();
        _hasInfinite = infinite != null;
        infinite?.Init();
        Get<UiSnapScroll>()?.InitScroll();
    }

    /// <summary>Measures the row, once; at the latest when it first scrolls.</summary>
    public void Configure()
    {
        if (_hasConfigurated)
            return;
        _hasConfigurated = true;
        DistanceEdge = _offset * _items.Count;
        // Items that were added in this frame have no places yet.
        _content.RebuildLayout();
        Direction = _items.Count > 1 && PositionOf(_items[1]) < PositionOf(_items[0]) ? -1 : 1;
        if (!_hasInfinite)
            return;
        _content.SceneObject.Get<LineLayout>()?.Enabled = false;
        _content.SceneObject.Get<SizeFitter>()?.Enabled = false;
    }

    /// <summary>Makes an index of any number: an endless row counts round, another one stops at its ends.</summary>
    public int GetId(int count)
    {
        var n = _items.Count;
        if (!_hasInfinite)
            return Math.Max(0, Math.Min(count, n - 1));
        return n == 0 ? count : Calc.Wrap(count, n);
    }

    /// <summary>Moves nothing.</summary>
    public void SetCurrentId(int id) => CurrentId = GetId(id);

    /// <summary>How far along the axis it is from the view's pivot.</summary>
    internal float PositionOf(Transform item)
    {
        var position = ScrollRect.Transform.ToLocal(item.Position);
        return PositionsAxis.GetAxisProp(ref position, ScrollType);
    }

    /// <summary>The whole rounds of an endless row that come nearest to a way; 0 for a row with ends.</summary>
    internal float RoundsIn(float way) => _hasInfinite && DistanceEdge > 0 ? MathF.Round(way / DistanceEdge) * DistanceEdge : 0;

    internal void FindCurrent()
    {
        for (var i = 0; i < _items.Count; i++)
            if (MathF.Abs(PositionOf(_items[i])) < DisableEdge / _items.Count)
                CurrentId = i;
    }

    protected virtual void OnAwakened() { }

    protected virtual void OnStarted() { }

    private void OnScroll(Vector2 share)
    {
        Configure();
        FindCurrent();
    }

    /// <summary>No pointer tells of the end when an item takes the drag over, or when the view is switched off.</summary>
    private void OnViewLetGo()
    {
        if (_drag != null && !ScrollRect.IsDragging)
            OnEndDrag(_drag);
    }
}
