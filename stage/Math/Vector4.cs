/*
 * Holds four floats with arithmetic per coordinate, exact equality and conversion from a tuple;
 * what the numbers mean is up to the user of the value.
 */
namespace Stage;

/// <summary>Four numbers for a material, or the four sides of a frame: left, bottom, right, top.</summary>
public struct Vector4(float x, float y, float z, float w) : IEquatable<Vector4>
{
    public float X = x;
    public float Y = y;
    public float Z = z;
    public float W = w;

    public static Vector4 Zero => default;

    public static Vector4 operator +(Vector4 a, Vector4 b) => new(a.X + b.X, a.Y + b.Y, a.Z + b.Z, a.W + b.W);
    public static Vector4 operator -(Vector4 a, Vector4 b) => new(a.X - b.X, a.Y - b.Y, a.Z - b.Z, a.W - b.W);
    /// <summary>
    /// The factor must stand on the right, as no operator here takes it on the left.
    /// </summary>
    public static Vector4 operator *(Vector4 a, float factor) => new(a.X * factor, a.Y * factor, a.Z * factor, a.W * factor);
    public static bool operator ==(Vector4 a, Vector4 b) => a.X == b.X && a.Y == b.Y && a.Z == b.Z && a.W == b.W;
    public static bool operator !=(Vector4 a, Vector4 b) => !(a == b);

    /// <summary>
    /// Order counts: as a frame, (1, 2, 3, 4) means left 1, bottom 2, right 3 and top 4.
    /// </summary>
    public static implicit operator Vector4((float X, float Y, float Z, float W) four) => new(four.X, four.Y, four.Z, four.W);

    public readonly bool Equals(Vector4 other) => this == other;
    public override readonly bool Equals(object? obj) => obj is Vector4 other && this == other;
    /// <summary>
    /// Must cover no field that == ignores, or equal values could get different hashes.
    /// </summary>
    public override readonly int GetHashCode() => HashCode.Combine(X, Y, Z, W);
    public override readonly string ToString() => FormattableString.Invariant($"({X:0.###}, {Y:0.###}, {Z:0.###}, {W:0.###})");
}
