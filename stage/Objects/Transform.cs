namespace Stage;

/// <summary>
/// Where an object stands, turned and scaled, relative to its parent. Interface rectangles are transforms too.
/// A depth scale of 0 is kept as given but counts as 1 for what lies below, so that nothing loses its own depth.
/// </summary>
public partial class Transform : Component
{
    private Vector3 _position;
    private Quaternion _rotation = Quaternion.Identity;
    private Vector3 _scale = Vector3.One;
    private Matrix _world = Matrix.Identity;
    private bool _isStale = true;
    private int _version;
    private AnimationOffset? _animationOffset;

    public Transform? Parent { get; private set; }

    /// <summary>The children in drawing order, from back to front.</summary>
    public IReadOnlyList<Transform> Children => ChildList;

    internal List<Transform> ChildList { get; } = [];

    /// <summary>Its place in the order of drawing of the whole tree; the painter counts it anew when the tree has changed.</summary>
    internal int TreeIndex { get; set; }

    /// <summary>A physics step has found it in its place, so that a change from now on is a movement.</summary>
    internal bool IsSettled { get; set; }

    /// <summary>It moved by itself, not only with its parent, after it was settled.</summary>
    internal bool HasMoved { get; private set; }

    [NotCopied]
    public Vector3 LocalPosition
    {
        get => _position;
        set
        {
            if (_position == value)
                return;
            MoveSilently(value);
            OnMoved();
        }
    }

    /// <summary>Single parts of it can be changed: it gets back its length.</summary>
    public Quaternion LocalRotation
    {
        get => _rotation;
        set
        {
            if (MathF.Abs(Quaternion.Dot(value, value) - 1) > 1e-4f)
                value = value.Normalized;
            if (_rotation == value)
                return;
            _rotation = value;
            Change();
        }
    }

    /// <summary>Relative to the parent; negative sides mirror.</summary>
    public Vector3 Scale
    {
        get => _scale;
        set
        {
            if (_scale == value)
                return;
            _scale = value;
            Change();
        }
    }

    /// <summary>About x, y and z, read back in 0..360.</summary>
    [NotCopied]
    public Vector3 LocalAngles
    {
        get => _rotation.Angles;
        set => LocalRotation = Quaternion.FromAngles(value);
    }

    /// <summary>The turn on the flat, in degrees to the left, read back in 0..360. Setting it lays the object flat.</summary>
    [NotCopied]
    public float Angle
    {
        get => _rotation is { X: 0, Y: 0 } ? Calc.Angle360(MathF.Atan2(_rotation.Z, _rotation.W) * 2 * Calc.ToDegrees) : _rotation.Angles.Z;
        set => LocalRotation = Quaternion.AboutZ(value);
    }

    /// <summary>Its place among its siblings; beyond the end means last.</summary>
    [NotCopied]
    public int Index
    {
        get => Parent?.ChildList.IndexOf(this) ?? 0;
        set
        {
            if (Parent == null)
                return;
            var siblings = Parent.ChildList;
            siblings.Remove(this);
            siblings.Insert(Calc.Clamp(value, 0, siblings.Count), this);
            SceneObject.Host.TreeVersion++;
            Parent.OnChildOrderChanged();
        }
    }

    /// <summary>It is the other one or an ancestor of it.</summary>
    internal bool IsSelfOrAncestorOf(Transform? other)
    {
        while (other != null && other != this)
            other = other.Parent;
        return other != null;
    }

    public void MoveToFront() => Index = int.MaxValue;

    public void MoveToBack() => Index = 0;

    /// <summary>Null puts it at the top of its scene.</summary>
    public void SetParent(Transform? parent, Keep keep = Keep.World) => SceneObject.SetParent(parent?.SceneObject, keep);

    /// <summary>Puts it where a scene says "at": relative to the parent.</summary>
    internal virtual void Place(Vector3 at) => LocalPosition = at;

    /// <summary>Its own position was set, not that of an ancestor.</summary>
    private protected virtual void OnMoved() { }

    /// <summary>The parent is another one.</summary>
    internal virtual void OnParentChanged() { }

    internal virtual void OnChildOrderChanged() { }

    /// <summary>Moves all that it holds, on top of its place; its own pose reads as before.</summary>
    internal void SetAnimationOffset(in Matrix movement)
    {
        _animationOffset ??= new AnimationOffset();
        _animationOffset.Matrix = movement;
        Touch();
    }

    /// <summary>Moves without telling <see cref="OnMoved"/>; for rectangles, whose position follows from their edges.</summary>
    private protected void MoveSilently(Vector3 position)
    {
        if (_position == position)
            return;
        _position = position;
        Change();
    }

    internal void Link(Transform? parent)
    {
        Parent?.ChildList.Remove(this);
        Parent = parent;
        parent?.ChildList.Add(this);
        Change();
        OnParentChanged();
    }

    /// <summary>Keeps what is seen: place, turn and size.</summary>
    internal virtual void LinkInPlace(Transform? parent)
    {
        var (position, rotation, scale) = (Position, Rotation, WorldScale);
        Link(parent);
        SetWorld(position, rotation, scale);
    }

    internal void SetWorld(Vector3 position, Quaternion rotation, Vector3 scale)
    {
        Position = position;
        Rotation = rotation;
        Scale = Parent == null ? scale : Divide(scale, ScaleAround);
    }

    internal override void CopyBasics(Component source)
    {
        base.CopyBasics(source);
        MoveSilently(((Transform)source)._position);
    }

    /// <summary>Steps into the place of another transform of the same object.</summary>
    internal void Replace(Transform old)
    {
        ChildList.AddRange(old.ChildList);
        old.ChildList.Clear();
        IsSettled = old.IsSettled;
        foreach (var child in ChildList)
            child.Parent = this;
        if (old.Parent != null)
        {
            Parent = old.Parent;
            Parent.ChildList[Parent.ChildList.IndexOf(old)] = this;
            old.Parent = null;
        }
        Touch();
        OnParentChanged();
        foreach (var child in ChildList)
            child.OnParentChanged();
    }

    private void Change()
    {
        HasMoved = IsSettled;
        Touch();
    }

    private void Touch()
    {
        // Everything below a stale transform is stale already.
        if (_isStale)
            return;
        _isStale = true;
        foreach (var child in ChildList)
            child.Touch();
    }
}
