using System.Numerics;

namespace Stage;

/// <summary>How a camera maps the world to its area: from -1 to 1, y up, depth left out, since order is by painting.</summary>
internal readonly struct CameraProjection
{
    private readonly Edge _left;
    private readonly Edge _right;
    private readonly Edge _bottom;
    private readonly Edge _top;
    private readonly Edge _near;

    public CameraProjection(in Matrix4x4 matrix, Rect area)
    {
        Area = area;
        Matrix = matrix;
        _left = new Edge(matrix, 1, 0);
        _right = new Edge(matrix, -1, 0);
        _bottom = new Edge(matrix, 0, 1);
        _top = new Edge(matrix, 0, -1);
        _near = new Edge(matrix, 0, 0, Camera.Nearest);
    }

    public Matrix4x4 Matrix { get; }

    /// <summary>The part of the picture that it fills, in pixels.</summary>
    public Rect Area { get; }

    /// <summary>A flat view of the picture's own pixels.</summary>
    public static CameraProjection Pixels { get; } =
        Orthographic(Screen.All.Center, Vector3.Right, Vector3.Up, Screen.All.Size / 2, Screen.All);

    /// <summary>Parallel lines stay parallel; <paramref name="half"/> is half of what it shows.</summary>
    public static CameraProjection Orthographic(Vector3 position, Vector3 right, Vector3 up, Vector2 half, Rect area)
    {
        right /= half.X;
        up /= half.Y;
        return new CameraProjection(new Matrix4x4(
            right.X, up.X, 0, 0,
            right.Y, up.Y, 0, 0,
            right.Z, up.Z, 0, 0,
            -Vector3.Dot(right, position), -Vector3.Dot(up, position), 0, 1), area);
    }

    /// <summary>Twice as far is half as large; <paramref name="half"/> is half of what it shows one unit away.</summary>
    public static CameraProjection Perspective(Vector3 position, Vector3 right, Vector3 up, Vector3 forward, Vector2 half, Rect area)
    {
        right /= half.X;
        up /= half.Y;
        var distance = -Vector3.Dot(forward, position);
        // The third column cuts off what is too near, and nothing that is far.
        return new CameraProjection(new Matrix4x4(
            right.X, up.X, forward.X, forward.X,
            right.Y, up.Y, forward.Y, forward.Y,
            right.Z, up.Z, forward.Z, forward.Z,
            -Vector3.Dot(right, position), -Vector3.Dot(up, position), distance - 2 * Camera.Nearest, distance), area);
    }

    public bool Sees(in Bounds bounds)
    {
        var half = bounds.Size * 0.5f;
        return _left.Touches(bounds.Center, half) && _right.Touches(bounds.Center, half)
            && _bottom.Touches(bounds.Center, half) && _top.Touches(bounds.Center, half)
            && _near.Touches(bounds.Center, half);
    }

    /// <summary>All of the box is equally far away, to the last bit.</summary>
    public bool SeesFlat(in Bounds bounds) => DepthOf(bounds.Size) == 0;

    /// <summary>The upright rectangle of the picture in which the box is seen; turned against the camera, a little more.</summary>
    public Rect PlaceOf(in Bounds bounds)
    {
        Vector3 center = bounds.Center, half = bounds.Size * 0.5f;
        var middle = BesideAxis(center);
        var reach = new Vector2(
            MathF.Abs(half.X * Matrix.M11) + MathF.Abs(half.Y * Matrix.M21) + MathF.Abs(half.Z * Matrix.M31),
            MathF.Abs(half.X * Matrix.M12) + MathF.Abs(half.Y * Matrix.M22) + MathF.Abs(half.Z * Matrix.M32));
        var distance = DistanceOf(center);
        var deep = DepthOf(half);
        float near = MathF.Max(distance - deep, Camera.Nearest), far = MathF.Max(distance + deep, Camera.Nearest);
        Vector2 lower = middle - reach, upper = middle + reach;
        return Rect.Between(
            Area.PointAt((Vector2.One - new Vector2(Outmost(-lower.X), Outmost(-lower.Y))) / 2),
            Area.PointAt((Vector2.One + new Vector2(Outmost(upper.X), Outmost(upper.Y))) / 2));

        float Outmost(float edge) => edge / (edge > 0 ? near : far);
    }

    /// <summary>The upright rectangle of the picture around a flat one of a local space.</summary>
    public Rect PlaceOf(in Matrix space, Rect shape)
    {
        Vector2 min = Vector2.One * float.PositiveInfinity, max = -min;
        for (var corner = 0; corner < 4; corner++)
        {
            var at = shape.PointAt((corner % 2, corner / 2));
            var place = PlaceOf(space.Point(at.X, at.Y));
            (min, max) = (Vector2.Min(min, place), Vector2.Max(max, place));
        }
        return Rect.Between(min, max);
    }

    /// <summary>How many of the picture's pixels a step in this direction takes, seen at this place.</summary>
    public float PixelsOf(Vector3 step, Vector3 place)
    {
        var way = new Vector2(
            (step.X * Matrix.M11 + step.Y * Matrix.M21 + step.Z * Matrix.M31) * Area.Width,
            (step.X * Matrix.M12 + step.Y * Matrix.M22 + step.Z * Matrix.M32) * Area.Height);
        return way.Length / (2 * MathF.Max(DistanceOf(place), Camera.Nearest));
    }

    /// <summary>What lies behind the viewer is far off on its own side.</summary>
    private Vector2 PlaceOf(Vector3 point) =>
        Area.PointAt((BesideAxis(point) / MathF.Max(DistanceOf(point), Camera.Nearest) + Vector2.One) / 2);

    /// <summary>How far it lies to the right and above, before it is divided by its distance.</summary>
    private Vector2 BesideAxis(Vector3 point) => new(
        point.X * Matrix.M11 + point.Y * Matrix.M21 + point.Z * Matrix.M31 + Matrix.M41,
        point.X * Matrix.M12 + point.Y * Matrix.M22 + point.Z * Matrix.M32 + Matrix.M42);

    /// <summary>What sizes are divided by: the distance in perspective, 1 straight on.</summary>
    private float DistanceOf(Vector3 point) =>
        point.X * Matrix.M14 + point.Y * Matrix.M24 + point.Z * Matrix.M34 + Matrix.M44;

    /// <summary>How much farther the far end of a box of this size is than its near one.</summary>
    private float DepthOf(Vector3 size) =>
        MathF.Abs(size.X * Matrix.M14) + MathF.Abs(size.Y * Matrix.M24) + MathF.Abs(size.Z * Matrix.M34);

    /// <summary>One edge of the view as a plane; what it shows is on the positive side.</summary>
    private readonly struct Edge(in Matrix4x4 m, float x, float y, float inside = 0)
    {
        private readonly Vector3 _normal = new(m.M14 + m.M11 * x + m.M12 * y, m.M24 + m.M21 * x + m.M22 * y, m.M34 + m.M31 * x + m.M32 * y);
        private readonly float _offset = m.M44 + m.M41 * x + m.M42 * y - inside;

        public bool Touches(Vector3 center, Vector3 half) =>
            Vector3.Dot(_normal, center) + _offset
            + MathF.Abs(_normal.X) * half.X + MathF.Abs(_normal.Y) * half.Y + MathF.Abs(_normal.Z) * half.Z >= 0;
    }
}
