/*
 * Does float arithmetic on pairs of coordinates, with y pointing up and angles in radians that
 * grow to the left. Operators and methods return new values and leave their operands alone, but
 * the fields can be written, so a copy changes separately from its source. Subtraction, Length and
 * the scaling operators carry Distance, Normalized and Turned, while both forms of Equals go
 * through the == operator.
 */
using System.Runtime.CompilerServices;

namespace Stage;

/// <summary>A point, size or direction on the flat. Tuples convert: <c>(3, 4)</c>.</summary>
public struct Vector2(float x, float y) : IEquatable<Vector2>
{
    public float X = x;
    public float Y = y;

    public static Vector2 Zero => default;
    public static Vector2 One => new(1, 1);
    public static Vector2 Up => new(0, 1);
    public static Vector2 Down => new(0, -1);
    public static Vector2 Left => new(-1, 0);
    public static Vector2 Right => new(1, 0);

    public readonly float Length => MathF.Sqrt(X * X + Y * Y);
    /// <summary>
    /// Saves the root; compare it with a squared limit, such as 25 for a length of 5.
    /// </summary>
    public readonly float LengthSquared => X * X + Y * Y;

    /// <summary>The same direction with length 1; zero stays zero.</summary>
    public readonly Vector2 Normalized
    {
        get
        {
            var length = Length;
            // At 0.00001 or shorter the result is Zero, so that nothing is divided by 0 or by a
            // length that is mostly rounding error. A NaN length fails the test too and gives
            // Zero.
            return length > 1e-5f ? this / length : Zero;
        }
    }

    /// <summary>Turned by 90 degrees to the left.</summary>
    public readonly Vector2 Perpendicular => new(-Y, X);

    /// <summary>Turned to the left by this angle.</summary>
    public readonly Vector2 Turned(float radians)
    {
        // Mixes the vector with its perpendicular: for (1, 0) and a quarter turn, cos is about 0
        // and sin is 1, which gives about (0, 1).
        var (sin, cos) = MathF.SinCos(radians);
        return this * cos + Perpendicular * sin;
    }

    public static float Dot(Vector2 a, Vector2 b) => a.X * b.X + a.Y * b.Y;

    /// <summary>Positive when <paramref name="b"/> lies to the left of <paramref name="a"/>.</summary>
    public static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;

    public static float Distance(Vector2 a, Vector2 b) => (a - b).Length;

    /// <summary>
    /// Takes each coordinate by itself, so the result can be neither input: (1, 5) and (3, 2) give
    /// (1, 2).
    /// </summary>
    public static Vector2 Min(Vector2 a, Vector2 b) => new(MathF.Min(a.X, b.X), MathF.Min(a.Y, b.Y));

    public static Vector2 Max(Vector2 a, Vector2 b) => new(MathF.Max(a.X, b.X), MathF.Max(a.Y, b.Y));

    /// <summary>Multiplies x with x and y with y.</summary>
    public static Vector2 Scale(Vector2 a, Vector2 b) => new(a.X * b.X, a.Y * b.Y);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static Vector2 operator +(Vector2 a, Vector2 b) => new(a.X + b.X, a.Y + b.Y);
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static Vector2 operator -(Vector2 a, Vector2 b) => new(a.X - b.X, a.Y - b.Y);
    public static Vector2 operator -(Vector2 a) => new(-a.X, -a.Y);
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static Vector2 operator *(Vector2 a, float factor) => new(a.X * factor, a.Y * factor);
    public static Vector2 operator *(float factor, Vector2 a) => a * factor;
    /// <summary>
    /// A divisor of 0 throws nothing; it gives infinities, or NaN for a coordinate that is 0.
    /// </summary>
    public static Vector2 operator /(Vector2 a, float divisor) => new(a.X / divisor, a.Y / divisor);
    public static bool operator ==(Vector2 a, Vector2 b) => a.X == b.X && a.Y == b.Y;
    public static bool operator !=(Vector2 a, Vector2 b) => !(a == b);

    public static implicit operator Vector2((float X, float Y) pair) => new(pair.X, pair.Y);

    /// <summary>Drops z.</summary>
    public static implicit operator Vector2(Vector3 v) => new(v.X, v.Y);

    public readonly void Deconstruct(out float x, out float y) => (x, y) = (X, Y);
    public readonly bool Equals(Vector2 other) => this == other;
    public override readonly bool Equals(object? obj) => obj is Vector2 other && this == other;
    public override readonly int GetHashCode() => HashCode.Combine(X, Y);
    public override readonly string ToString() => FormattableString.Invariant($"({X:0.###}, {Y:0.###})");
}
