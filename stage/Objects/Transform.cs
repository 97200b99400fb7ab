namespace Stage;

/// <summary>
/// Where an object stands, turned and scaled, relative to its parent. Interface rectangles are transforms too.
/// A depth scale of 0 is kept as given but counts as 1 for what lies below, so that nothing loses its own depth.
/// </summary>
public class Transform : Component
{
    private readonly List<Transform> _children = [];
    private Vector3 _position;
    private Quaternion _rotation = Quaternion.Identity;
    private Vector3 _scale = Vector3.One;
    private Matrix _world = Matrix.Identity;
    private bool _isStale = true;
    private int _version;
    private Sway? _sway;

    public Transform? Parent { get; private set; }

    /// <summary>In drawing order, from back to front.</summary>
    public IReadOnlyList<Transform> Children => _children;

    internal List<Transform> ChildList => _children;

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
            _position = value;
            HasMoved = IsSettled;
            Touch();
            OnMoved();
        }
    }

    public Quaternion LocalRotation
    {
        get => _rotation;
        set
        {
            if (_rotation == value)
                return;
            _rotation = value;
            HasMoved = IsSettled;
            Touch();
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
            HasMoved = IsSettled;
            Touch();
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

    [NotCopied]
    public Vector3 Position
    {
        get => _sway == null ? World.Origin : Parent == null ? _position : Parent.World.Point(_position);
        set => LocalPosition = Parent == null ? value : Parent.ToLocal(value);
    }

    [NotCopied]
    public Quaternion Rotation
    {
        get => Parent == null ? _rotation : Parent.Rotation * (Parent.IsMirrored ? Mirror(_rotation) : _rotation);
        set
        {
            if (Parent == null)
            {
                LocalRotation = value;
                return;
            }
            var local = (Parent.Rotation.Inverse * value).Normalized;
            LocalRotation = Parent.IsMirrored ? Mirror(local) : local;
        }
    }

    [NotCopied]
    public Vector3 Angles
    {
        get => Rotation.Angles;
        set => Rotation = Quaternion.FromAngles(value);
    }

    /// <summary>How large it is seen; with turned and stretched ancestors the nearest answer there is.</summary>
    public Vector3 WorldScale => Parent == null ? _scale : Vector3.Scale(ScaleAround, _scale);

    /// <summary>Its own x direction in the world, with length 1.</summary>
    public Vector3 Right => Rotation * Vector3.Right;

    /// <summary>Its own y direction in the world, with length 1.</summary>
    public Vector3 Up => Rotation * Vector3.Up;

    /// <summary>Its own z direction in the world, with length 1.</summary>
    public Vector3 Forward => Rotation * Vector3.Forward;

    /// <summary>The space of the object in the world.</summary>
    public ref readonly Matrix World
    {
        get
        {
            if (_isStale)
                Renew();
            return ref _world;
        }
    }

    /// <summary>Counts the changes of <see cref="World"/>, those of ancestors included.</summary>
    public int Version
    {
        get
        {
            if (_isStale)
                Renew();
            return _version;
        }
    }

    /// <summary>True when it moved since the version that the caller saw last, which is brought up to date.</summary>
    public bool ChangedSince(ref int version)
    {
        var now = Version;
        if (version == now)
            return false;
        version = now;
        return true;
    }

    public Vector3 ToWorld(Vector3 point) => World.Point(point);

    public Vector3 ToLocal(Vector3 point)
    {
        if (Parent != null)
            point = Parent.ToLocal(point);
        point = Unscale(_rotation.Inverse * (point - _position));
        return _sway == null ? point : _sway.Undo(point);
    }

    /// <summary>Turned and scaled, not moved.</summary>
    public Vector3 DirectionToWorld(Vector3 direction) => World.Direction(direction);

    public Vector3 DirectionToLocal(Vector3 direction)
    {
        if (Parent != null)
            direction = Parent.DirectionToLocal(direction);
        return Unscale(_rotation.Inverse * direction);
    }

    /// <summary>Its place among its siblings; beyond the end means last.</summary>
    [NotCopied]
    public int Index
    {
        get => Parent?._children.IndexOf(this) ?? 0;
        set
        {
            if (Parent == null)
                return;
            var siblings = Parent._children;
            siblings.Remove(this);
            siblings.Insert(Calc.Clamp(value, 0, siblings.Count), this);
            SceneObject.Host.TreeVersion++;
            Parent.OnChildOrderChanged();
        }
    }

    /// <summary>It is the other one or an ancestor of it.</summary>
    internal bool Carries(Transform? other)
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
    internal void SwayBy(in Matrix movement)
    {
        _sway ??= new Sway();
        _sway.Matrix = movement;
        Touch();
    }

    /// <summary>Moves without telling <see cref="OnMoved"/>; for rectangles, whose position follows from their edges.</summary>
    private protected void MoveSilently(Vector3 position)
    {
        if (_position == position)
            return;
        _position = position;
        HasMoved = IsSettled;
        Touch();
    }

    internal void Link(Transform? parent)
    {
        Parent?._children.Remove(this);
        Parent = parent;
        parent?._children.Add(this);
        HasMoved = IsSettled;
        Touch();
        OnParentChanged();
    }

    /// <summary>Keeps what is seen: place, turn and size.</summary>
    internal virtual void LinkInPlace(Transform? parent)
    {
        var (position, rotation, scale) = (Position, Rotation, WorldScale);
        Link(parent);
        Position = position;
        Rotation = rotation;
        Scale = parent == null ? scale : Divide(scale, ScaleAround);
    }

    internal override void CopyBasics(Component source)
    {
        base.CopyBasics(source);
        MoveSilently(((Transform)source)._position);
    }

    /// <summary>Steps into the place of another transform of the same object.</summary>
    internal void Replace(Transform old)
    {
        _children.AddRange(old._children);
        old._children.Clear();
        IsSettled = old.IsSettled;
        foreach (var child in _children)
            child.Parent = this;
        if (old.Parent != null)
        {
            Parent = old.Parent;
            Parent._children[Parent._children.IndexOf(old)] = this;
            old.Parent = null;
        }
        Touch();
        OnParentChanged();
        foreach (var child in _children)
            child.OnParentChanged();
    }

    private bool IsMirrored => (_scale.X < 0 != _scale.Y < 0) != (Parent?.IsMirrored ?? false);

    /// <summary>The parent's scale along its own axes: what lies across a stretched parent is stretched across.</summary>
    private Vector3 ScaleAround
    {
        get
        {
            var around = Parent!.WorldScale;
            float width = MathF.Abs(around.X), height = MathF.Abs(around.Y);
            if (width == height || _rotation is not { X: 0, Y: 0 })
                return around;
            var cos = 1 - 2 * _rotation.Z * _rotation.Z;
            var across = 1 - cos * cos;
            return new Vector3(
                MathF.CopySign(Calc.Lerp(width, height, across), around.X),
                MathF.CopySign(Calc.Lerp(height, width, across), around.Y),
                around.Z);
        }
    }

    private static Quaternion Mirror(Quaternion q) => new(-q.X, q.Y, -q.Z, q.W);

    private void Touch()
    {
        // Everything below a stale transform is stale already.
        if (_isStale)
            return;
        _isStale = true;
        foreach (var child in _children)
            child.Touch();
    }

    private void Renew()
    {
        var local = Matrix.From(_position, _rotation, _scale.Z == 0 ? _scale.WithZ(1) : _scale);
        if (_sway != null)
            local *= _sway.Matrix;
        _world = Parent == null ? local : Parent.World * local;
        _isStale = false;
        _version++;
    }

    private Vector3 Unscale(Vector3 v) => Divide(v, _scale.Z == 0 ? _scale.WithZ(1) : _scale);

    private static Vector3 Divide(Vector3 v, Vector3 by) => new(
        by.X == 0 ? 0 : v.X / by.X,
        by.Y == 0 ? 0 : v.Y / by.Y,
        by.Z == 0 ? 0 : v.Z / by.Z);
}
