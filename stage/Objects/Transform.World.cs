namespace Stage;

// As it is seen in the world, with all that its ancestors add.
public partial class Transform
{
    [NotCopied]
    public Vector3 Position
    {
        get => _animationOffset == null ? World.Origin : Parent == null ? _position : Parent.World.Point(_position);
        set => LocalPosition = Parent == null ? value : Parent.ToLocal(value);
    }

    [NotCopied]
    public Quaternion Rotation
    {
        get => Parent == null ? _rotation : Parent.Rotation * (Parent.IsMirrored ? Mirror(_rotation) : _rotation);
        set => LocalRotation = Parent == null ? value : Parent.ToLocal(value);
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
        return _animationOffset == null ? point : _animationOffset.Undo(point);
    }

    internal Quaternion ToLocal(Quaternion rotation)
    {
        var local = (Rotation.Inverse * rotation).Normalized;
        return IsMirrored ? Mirror(local) : local;
    }

    /// <summary>Turned and scaled, not moved.</summary>
    public Vector3 DirectionToWorld(Vector3 direction) => World.Direction(direction);

    public Vector3 DirectionToLocal(Vector3 direction)
    {
        if (Parent != null)
            direction = Parent.DirectionToLocal(direction);
        direction = Unscale(_rotation.Inverse * direction);
        return _animationOffset == null ? direction : _animationOffset.UndoDirection(direction);
    }

    /// <summary>Where it would be if nothing that carries it swayed; for what has a place of its own, such as a body.</summary>
    internal Vector3 PositionAtRest
    {
        get => Parent is { HasAnimationOffset: true } ? Parent.AtRest(_position) : Position;
        set => LocalPosition = Parent is { HasAnimationOffset: true } ? Parent.FromRest(value) : Parent?.ToLocal(value) ?? value;
    }

    /// <summary>Where a point that sways with it would be if nothing swayed.</summary>
    internal Vector3 WithoutAnimationOffset(Vector3 point) => HasAnimationOffset ? AtRest(ToLocal(point)) : point;

    private bool HasAnimationOffset => _animationOffset != null || Parent is { HasAnimationOffset: true };

    private Vector3 AtRest(Vector3 local)
    {
        var point = _position + _rotation * Vector3.Scale(ScaleBelow, local);
        return Parent == null ? point : Parent.AtRest(point);
    }

    private Vector3 FromRest(Vector3 point) =>
        Unscale(_rotation.Inverse * ((Parent == null ? point : Parent.FromRest(point)) - _position));

    private bool IsMirrored => (_scale.X < 0 != _scale.Y < 0) != (Parent?.IsMirrored ?? false);

    /// <summary>The parent's scale along its own axes: what lies across a stretched parent is stretched across.</summary>
    private Vector3 ScaleAround
    {
        get
        {
            var around = Parent!.WorldScale;
            if (around.Z == 0)
                around.Z = 1;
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

    /// <summary>What children are scaled by.</summary>
    private Vector3 ScaleBelow => _scale.Z == 0 ? _scale.WithZ(1) : _scale;

    private static Quaternion Mirror(Quaternion q) => new(-q.X, q.Y, -q.Z, q.W);

    private void Renew()
    {
        var local = Matrix.From(_position, _rotation, ScaleBelow);
        if (_animationOffset != null)
            local *= _animationOffset.Matrix;
        _world = Parent == null ? local : Parent.World * local;
        _isStale = false;
        _version++;
    }

    private Vector3 Unscale(Vector3 v) => Divide(v, ScaleBelow);

    private static Vector3 Divide(Vector3 v, Vector3 by) => new(
        by.X == 0 ? 0 : v.X / by.X,
        by.Y == 0 ? 0 : v.Y / by.Y,
        by.Z == 0 ? 0 : v.Z / by.Z);
}
