namespace Stage;

/// <summary>
/// A shape that pointers, queries and triggers find. It follows its object's place, turn and scale, and counts at once
/// where it is, also for moves made in this frame. Only x and y matter.
/// </summary>
public abstract partial class Collider : Component
{
    private readonly Outline _outline = new();
    private NearestAncestor<Canvas> _canvas;
    private NearestAncestor<ClipRect> _clip;
    private int _pose = -1;
    private bool _isStale = true;
    private bool _isSettled;

    /// <summary>Tells components with <see cref="ITriggerEnter"/> and its like what comes and goes, and lets everything pass.</summary>
    public bool IsTrigger { get; set; }

    /// <summary>Switched off, pointers pass through: for what a picker of its own finds, see <see cref="Pointers.Pickers"/>.</summary>
    public bool TakesPointers { get; set; } = true;

    /// <summary>Where the shape's middle lies from the object's origin, in the object's own units.</summary>
    [NotCopied]
    public virtual Vector2 Offset
    {
        get => StatedOffset ?? Vector2.Zero;
        set
        {
            StatedOffset = value;
            Changed();
        }
    }

    public Bounds WorldBounds
    {
        get
        {
            var outline = Outline;
            var z = Transform.Position.Z;
            return outline.Segments.IsEmpty
                ? new Bounds(Transform.Position, Vector3.Zero)
                : Bounds.Between(new(outline.Min.X, outline.Min.Y, z), new(outline.Max.X, outline.Max.Y, z));
        }
    }

    public bool Contains(Vector2 point) => Outline.Contains(point);

    /// <summary>The nearest point of the shape; the point itself when it lies inside.</summary>
    public Vector2 ClosestPoint(Vector2 point) => Outline.ClosestPoint(point);

    public bool Overlaps(Collider other) => Outline.Overlaps(other.Outline);

    private protected Vector2? StatedOffset { get; set; }

    /// <summary>The shape as it lies in the world now.</summary>
    internal Outline Outline
    {
        get
        {
            if (Transform.ChangedSince(ref _pose) || _isStale)
            {
                _isStale = false;
                _outline.Clear();
                Trace(_outline);
            }
            return _outline;
        }
    }

    /// <summary>
    /// Below a canvas that lies over everything, where a unit is a pixel of the picture: it never meets what stands in the world.
    /// </summary>
    internal bool IsOverlay => _canvas.From(SceneObject)?.Root.IsOverlay == true;

    /// <summary>The one camera that sees it, for colliders below that camera's canvas; null for all of them.</summary>
    internal Camera? OnlyCamera => _canvas.From(SceneObject)?.Root.OnlyCamera;

    internal ClipRect? Clip => _clip.From(SceneObject);

    /// <summary>Counts how often it was switched off, by itself or with its object.</summary>
    internal int DisableCount { get; private set; }

    /// <summary>It got another shape after it was settled in its place.</summary>
    internal bool HasReshaped { get; private set; }

    /// <summary>Counts the changes of its own shape.</summary>
    internal int ShapeVersion { get; private set; }

    internal abstract void Trace(Outline outline);

    internal override void Enter() => SceneObject.Host.Colliders.Add(this);

    internal override void Leave()
    {
        DisableCount++;
        SceneObject.Host.Colliders.Remove(this);
        SolverCollider?.Remove();
    }

    /// <summary>
    /// Called by the first physics step that finds it: what changed before only placed it, and later changes are movements.
    /// </summary>
    internal void Settle()
    {
        if (_isSettled)
            return;
        _isSettled = true;
        for (var at = Transform; at is { IsSettled: false }; at = at.Parent)
            at.IsSettled = true;
    }

    internal override void CopyBasics(Component source)
    {
        base.CopyBasics(source);
        StatedOffset = ((Collider)source).StatedOffset;
    }

    /// <summary>A setting of the shape is another one.</summary>
    private protected void Changed()
    {
        _isStale = true;
        ShapeVersion++;
        HasReshaped |= _isSettled;
    }
}
