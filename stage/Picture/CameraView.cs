using System.Numerics;

namespace Stage;

/// <summary>How a camera maps the world to its area: from -1 to 1, y up, depth left out, since order is by painting.</summary>
internal readonly struct CameraView
{
    private readonly Side _left;
    private readonly Side _right;
    private readonly Side _bottom;
    private readonly Side _top;

    public CameraView(in Matrix4x4 matrix)
    {
        Matrix = matrix;
        _left = new Side(matrix, 1, 0);
        _right = new Side(matrix, -1, 0);
        _bottom = new Side(matrix, 0, 1);
        _top = new Side(matrix, 0, -1);
    }

    public Matrix4x4 Matrix { get; }

    /// <summary>A flat view of the picture's own pixels.</summary>
    public static CameraView Pixels { get; } = Flat(
        new Vector3(Screen.Width / 2f, Screen.Height / 2f), Vector3.Right, Vector3.Up, new Vector2(Screen.Width / 2f, Screen.Height / 2f));

    /// <summary>Parallel lines stay parallel; <paramref name="half"/> is half of what it shows.</summary>
    public static CameraView Flat(Vector3 position, Vector3 right, Vector3 up, Vector2 half)
    {
        right /= half.X;
        up /= half.Y;
        return new CameraView(new Matrix4x4(
            right.X, up.X, 0, 0,
            right.Y, up.Y, 0, 0,
            right.Z, up.Z, 0, 0,
            -Vector3.Dot(right, position), -Vector3.Dot(up, position), 0, 1));
    }

    public bool Sees(in Bounds bounds)
    {
        var half = bounds.Size * 0.5f;
        return _left.Touches(bounds.Center, half) && _right.Touches(bounds.Center, half)
            && _bottom.Touches(bounds.Center, half) && _top.Touches(bounds.Center, half);
    }

    /// <summary>One edge of the view as a plane; what it shows is on the positive side.</summary>
    private readonly struct Side(in Matrix4x4 m, float x, float y)
    {
        private readonly Vector3 _normal = new(m.M14 + m.M11 * x + m.M12 * y, m.M24 + m.M21 * x + m.M22 * y, m.M34 + m.M31 * x + m.M32 * y);
        private readonly float _offset = m.M44 + m.M41 * x + m.M42 * y;

        public bool Touches(Vector3 center, Vector3 half) =>
            Vector3.Dot(_normal, center) + _offset
            + MathF.Abs(_normal.X) * half.X + MathF.Abs(_normal.Y) * half.Y + MathF.Abs(_normal.Z) * half.Z >= 0;
    }
}
