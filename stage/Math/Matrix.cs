namespace Stage;

/// <summary>Where a local space lies in another one: its three axes and its origin.</summary>
public struct Matrix(Vector3 x, Vector3 y, Vector3 z, Vector3 origin)
{
    public Vector3 XAxis = x;
    public Vector3 YAxis = y;
    public Vector3 ZAxis = z;
    public Vector3 Origin = origin;

    public static Matrix Identity => new(Vector3.Right, Vector3.Up, Vector3.Forward, Vector3.Zero);

    public static Matrix From(Vector3 position, Quaternion rotation, Vector3 scale)
    {
        float x2 = rotation.X * 2, y2 = rotation.Y * 2, z2 = rotation.Z * 2;
        float xx = rotation.X * x2, yy = rotation.Y * y2, zz = rotation.Z * z2;
        float xy = rotation.X * y2, xz = rotation.X * z2, yz = rotation.Y * z2;
        float wx = rotation.W * x2, wy = rotation.W * y2, wz = rotation.W * z2;
        return new Matrix(
            new Vector3(1 - yy - zz, xy + wz, xz - wy) * scale.X,
            new Vector3(xy - wz, 1 - xx - zz, yz + wx) * scale.Y,
            new Vector3(xz + wy, yz - wx, 1 - xx - yy) * scale.Z,
            position);
    }

    public readonly Vector3 Point(Vector3 p) => XAxis * p.X + YAxis * p.Y + ZAxis * p.Z + Origin;

    /// <summary>The point in the plane z = 0 of the local space.</summary>
    public readonly Vector3 Point(float x, float y) => new(
        XAxis.X * x + YAxis.X * y + Origin.X,
        XAxis.Y * x + YAxis.Y * y + Origin.Y,
        XAxis.Z * x + YAxis.Z * y + Origin.Z);

    /// <summary>Turns and scales, but doesn't move.</summary>
    public readonly Vector3 Direction(Vector3 d) => XAxis * d.X + YAxis * d.Y + ZAxis * d.Z;

    /// <summary>The upright box around a box of the local space.</summary>
    public readonly Bounds Box(Bounds local)
    {
        Vector3 x = XAxis * local.Size.X, y = YAxis * local.Size.Y, z = ZAxis * local.Size.Z;
        return new Bounds(Point(local.Center), new Vector3(
            MathF.Abs(x.X) + MathF.Abs(y.X) + MathF.Abs(z.X),
            MathF.Abs(x.Y) + MathF.Abs(y.Y) + MathF.Abs(z.Y),
            MathF.Abs(x.Z) + MathF.Abs(y.Z) + MathF.Abs(z.Z)));
    }

    /// <summary>First <paramref name="local"/>, then <paramref name="parent"/>.</summary>
    public static Matrix operator *(in Matrix parent, in Matrix local) => new(
        parent.Direction(local.XAxis),
        parent.Direction(local.YAxis),
        parent.Direction(local.ZAxis),
        parent.Point(local.Origin));
}
