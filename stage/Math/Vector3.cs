/*
 * Does float arithmetic on three coordinates, built like Vector2 and convertible to and from it.
 * Going to Vector2 and back loses z, which returns as 0, and since both conversions are implicit,
 * this can happen without a sign of it in the calling code. Methods return new values; only
 * writing to a field changes a vector in place.
 */
using System.Runtime.CompilerServices;

namespace Stage;

/// <summary>A point, scale or direction in space: x right, y up, z away from the viewer.</summary>
public struct Vector3(float x, float y, float z = 0) : IEquatable<Vector3>
{
    public float X = x;
    public float Y = y;
    public float Z = z;

    public static Vector3 Zero => default;
    public static Vector3 One => new(1, 1, 1);
    public static Vector3 Up => new(0, 1);
    public static Vector3 Down => new(0, -1);
    public static Vector3 Left => new(-1, 0);
    public static Vector3 Right => new(1, 0);
    public static Vector3 Forward => new(0, 0, 1);

    /// <summary>
    /// For (2, 3, 6) the squares add up to 49, so the length is 7.
    /// </summary>
    public readonly float Length => MathF.Sqrt(LengthSquared);
    public readonly float LengthSquared => X * X + Y * Y + Z * Z;

    /// <summary>The same direction with length 1; zero stays zero.</summary>
    public readonly Vector3 Normalized
    {
        get
        {
            var length = Length;
            // Callers that need a real direction must handle Zero, which comes back for lengths up
            // to 0.00001 instead of a division that could give NaN.
            return length > 1e-5f ? this / length : Zero;
        }
    }

    /// <summary>
    /// Replaces one coordinate in a copy. This helps where a property returns the vector by value,
    /// since C# refuses to assign to a field of such a result.
    /// </summary>
    public readonly Vector3 WithX(float x) => new(x, Y, Z);
    public readonly Vector3 WithY(float y) => new(X, y, Z);
    public readonly Vector3 WithZ(float z) => new(X, Y, z);

    public static float Dot(Vector3 a, Vector3 b) => a.X * b.X + a.Y * b.Y + a.Z * b.Z;

    /// <summary>
    /// At right angles to both inputs, with a sign that depends on their order: Right and Up give
    /// (0, 0, 1), Up and Right give (0, 0, -1). Parallel inputs give zero.
    /// </summary>
    public static Vector3 Cross(Vector3 a, Vector3 b) =>
        new(a.Y * b.Z - a.Z * b.Y, a.Z * b.X - a.X * b.Z, a.X * b.Y - a.Y * b.X);

    public static float Distance(Vector3 a, Vector3 b) => (a - b).Length;

    public static Vector3 Min(Vector3 a, Vector3 b) =>
        new(MathF.Min(a.X, b.X), MathF.Min(a.Y, b.Y), MathF.Min(a.Z, b.Z));

    public static Vector3 Max(Vector3 a, Vector3 b) =>
        new(MathF.Max(a.X, b.X), MathF.Max(a.Y, b.Y), MathF.Max(a.Z, b.Z));

    /// <summary>Multiplies coordinate by coordinate.</summary>
    public static Vector3 Scale(Vector3 a, Vector3 b) => new(a.X * b.X, a.Y * b.Y, a.Z * b.Z);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static Vector3 operator +(Vector3 a, Vector3 b) => new(a.X + b.X, a.Y + b.Y, a.Z + b.Z);
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static Vector3 operator -(Vector3 a, Vector3 b) => new(a.X - b.X, a.Y - b.Y, a.Z - b.Z);
    public static Vector3 operator -(Vector3 a) => new(-a.X, -a.Y, -a.Z);
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static Vector3 operator *(Vector3 a, float factor) => new(a.X * factor, a.Y * factor, a.Z * factor);
    public static Vector3 operator *(float factor, Vector3 a) => a * factor;
    public static Vector3 operator /(Vector3 a, float divisor) => new(a.X / divisor, a.Y / divisor, a.Z / divisor);
    /// <summary>
    /// Compares exactly, without tolerance, so results of different calculations may differ by a
    /// rounding error, and a vector holding NaN doesn't equal itself.
    /// </summary>
    public static bool operator ==(Vector3 a, Vector3 b) => a.X == b.X && a.Y == b.Y && a.Z == b.Z;
    public static bool operator !=(Vector3 a, Vector3 b) => !(a == b);

    /// <summary>
    /// The constructor's default fills in z, so (3, 4) becomes (3, 4, 0).
    /// </summary>
    public static implicit operator Vector3((float X, float Y) pair) => new(pair.X, pair.Y);
    public static implicit operator Vector3((float X, float Y, float Z) triple) => new(triple.X, triple.Y, triple.Z);

    /// <summary>Takes z as 0.</summary>
    public static implicit operator Vector3(Vector2 v) => new(v.X, v.Y);

    public readonly void Deconstruct(out float x, out float y, out float z) => (x, y, z) = (X, Y, Z);
    public readonly bool Equals(Vector3 other) => this == other;
    public override readonly bool Equals(object? obj) => obj is Vector3 other && this == other;
    public override readonly int GetHashCode() => HashCode.Combine(X, Y, Z);
    /// <summary>
    /// Rounds to three decimals at most, so unequal vectors can print alike; the decimal sign is a
    /// point in any culture.
    /// </summary>
    public override readonly string ToString() => FormattableString.Invariant($"({X:0.###}, {Y:0.###}, {Z:0.###})");
}
