namespace Stage;

/// <summary>A turn in space. Angles are in degrees and turn about z, then x, then y.</summary>
public struct Quaternion(float x, float y, float z, float w) : IEquatable<Quaternion>
{
    /// <summary>For a turn about z alone, <see cref="Z"/> is the sine of half the angle.</summary>
    public float X = x;
    public float Y = y;
    public float Z = z;
    public float W = w;

    public static Quaternion Identity => new(0, 0, 0, 1);

    /// <summary>The same turn as angles about x, y and z, each in 0..360, whatever length its four parts have together.</summary>
    public readonly Vector3 Angles
    {
        get
        {
            var length = MathF.Max(Dot(this, this), 1e-12f);
            var sinX = Calc.Clamp(2 * (W * X - Y * Z) / length, -1, 1);
            var x = MathF.Asin(sinX);
            float y, z;
            if (MathF.Abs(sinX) > 0.99999f)
            {
                y = MathF.Atan2(2 * (W * Y - X * Z), length - 2 * (Y * Y + Z * Z));
                z = 0;
            }
            else
            {
                y = MathF.Atan2(2 * (W * Y + X * Z), length - 2 * (X * X + Y * Y));
                z = MathF.Atan2(2 * (W * Z + X * Y), length - 2 * (X * X + Z * Z));
            }
            return new(Calc.Angle360(x * Calc.ToDegrees), Calc.Angle360(y * Calc.ToDegrees), Calc.Angle360(z * Calc.ToDegrees));
        }
    }

    public readonly Quaternion Inverse => new(-X, -Y, -Z, W);

    public readonly Quaternion Normalized
    {
        get
        {
            var length = MathF.Sqrt(Dot(this, this));
            return length < 1e-6f ? Identity : new(X / length, Y / length, Z / length, W / length);
        }
    }

    public static Quaternion AboutZ(float degrees)
    {
        var (sin, cos) = MathF.SinCos(degrees * Calc.ToRadians / 2);
        return new(0, 0, sin, cos);
    }

    public static Quaternion About(Vector3 axis, float degrees)
    {
        // Exact for half turns: what is turned over stays in its plane, and so in its order.
        var (sin, cos) = float.SinCosPi(degrees / 360);
        var a = axis.Normalized * sin;
        return new(a.X, a.Y, a.Z, cos);
    }

    public static Quaternion FromAngles(Vector3 degrees) =>
        degrees is { X: 0, Y: 0 }
            ? AboutZ(degrees.Z)
            : About(Vector3.Up, degrees.Y) * About(Vector3.Right, degrees.X) * AboutZ(degrees.Z);

    /// <summary>Turns z (forward) to the direction, keeping <paramref name="up"/> up.</summary>
    public static Quaternion LookAt(Vector3 forward, Vector3 up)
    {
        var z = forward.Normalized;
        if (z == Vector3.Zero)
            return Identity;
        var x = Vector3.Cross(up, z).Normalized;
        if (x == Vector3.Zero)
            x = Vector3.Cross(MathF.Abs(z.Y) < 0.9f ? Vector3.Up : Vector3.Forward, z).Normalized;
        return FromAxes(x, Vector3.Cross(z, x), z);
    }

    /// <summary>Between two turns, along the shorter arc at an even speed.</summary>
    public static Quaternion Slerp(Quaternion from, Quaternion to, float share)
    {
        share = Calc.Clamp01(share);
        var cos = Dot(from, to);
        if (cos < 0)
            (to, cos) = (new(-to.X, -to.Y, -to.Z, -to.W), -cos);
        float a = 1 - share, b = share;
        if (cos < 0.9995f)
        {
            var angle = MathF.Acos(cos);
            var sin = MathF.Sin(angle);
            (a, b) = (MathF.Sin(a * angle) / sin, MathF.Sin(b * angle) / sin);
        }
        return new Quaternion(
            from.X * a + to.X * b, from.Y * a + to.Y * b, from.Z * a + to.Z * b, from.W * a + to.W * b).Normalized;
    }

    public static float Dot(Quaternion a, Quaternion b) => a.X * b.X + a.Y * b.Y + a.Z * b.Z + a.W * b.W;

    /// <summary>The turn of a space with these unit axes.</summary>
    private static Quaternion FromAxes(Vector3 x, Vector3 y, Vector3 z)
    {
        var trace = x.X + y.Y + z.Z;
        if (trace > 0)
        {
            var s = MathF.Sqrt(trace + 1) * 2;
            return new((y.Z - z.Y) / s, (z.X - x.Z) / s, (x.Y - y.X) / s, s / 4);
        }
        if (x.X > y.Y && x.X > z.Z)
        {
            var s = MathF.Sqrt(1 + x.X - y.Y - z.Z) * 2;
            return new(s / 4, (x.Y + y.X) / s, (z.X + x.Z) / s, (y.Z - z.Y) / s);
        }
        if (y.Y > z.Z)
        {
            var s = MathF.Sqrt(1 + y.Y - x.X - z.Z) * 2;
            return new((x.Y + y.X) / s, s / 4, (y.Z + z.Y) / s, (z.X - x.Z) / s);
        }
        var t = MathF.Sqrt(1 + z.Z - x.X - y.Y) * 2;
        return new((z.X + x.Z) / t, (y.Z + z.Y) / t, t / 4, (x.Y - y.X) / t);
    }

    /// <summary>First <paramref name="b"/>, then <paramref name="a"/>.</summary>
    public static Quaternion operator *(Quaternion a, Quaternion b) => new(
        a.W * b.X + a.X * b.W + a.Y * b.Z - a.Z * b.Y,
        a.W * b.Y - a.X * b.Z + a.Y * b.W + a.Z * b.X,
        a.W * b.Z + a.X * b.Y - a.Y * b.X + a.Z * b.W,
        a.W * b.W - a.X * b.X - a.Y * b.Y - a.Z * b.Z);

    public static Vector3 operator *(Quaternion q, Vector3 v)
    {
        var axis = new Vector3(q.X, q.Y, q.Z);
        var t = Vector3.Cross(axis, v) * 2;
        return v + t * q.W + Vector3.Cross(axis, t);
    }

    public static bool operator ==(Quaternion a, Quaternion b) => a.X == b.X && a.Y == b.Y && a.Z == b.Z && a.W == b.W;
    public static bool operator !=(Quaternion a, Quaternion b) => !(a == b);

    public readonly bool Equals(Quaternion other) => this == other;
    public override readonly bool Equals(object? obj) => obj is Quaternion other && this == other;
    public override readonly int GetHashCode() => HashCode.Combine(X, Y, Z, W);
    public override readonly string ToString() => $"turned {Angles}";
}
