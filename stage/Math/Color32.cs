/*
 * Stores a color in four bytes and converts implicitly to and from the float Color, dividing by
 * 255 one way and clamping and rounding the other.
 */
namespace Stage;

/// <summary>A color of four bytes, as pictures and vertices hold it.</summary>
public struct Color32(byte r, byte g, byte b, byte a = 255) : IEquatable<Color32>
{
    public byte R = r;
    public byte G = g;
    public byte B = b;
    public byte A = a;

    public static implicit operator Color(Color32 c) => new(c.R / 255f, c.G / 255f, c.B / 255f, c.A / 255f);
    public static implicit operator Color32(Color c) => new(ToByte(c.R), ToByte(c.G), ToByte(c.B), ToByte(c.A));

    public static bool operator ==(Color32 a, Color32 b) => a.R == b.R && a.G == b.G && a.B == b.B && a.A == b.A;
    public static bool operator !=(Color32 a, Color32 b) => !(a == b);

    public readonly bool Equals(Color32 other) => this == other;
    public override readonly bool Equals(object? obj) => obj is Color32 other && this == other;
    public override readonly int GetHashCode() => R << 24 | G << 16 | B << 8 | A;
    public override readonly string ToString() => $"#{R:x2}{G:x2}{B:x2}{A:x2}";

    /// <summary>
    /// Adding 0.5 makes the truncating cast round to nearest: 0.5 gives 127.5 + 0.5 = 128. Clamping
    /// first keeps the result within 0..255.
    /// </summary>
    private static byte ToByte(float share) => (byte)(Calc.Clamp01(share) * 255 + 0.5f);
}
