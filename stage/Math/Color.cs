/*
 * Holds a color as four floats and works on them number by number, alpha included. The operators
 * don't clamp, so a sum or difference may leave 0..1 until the conversion to Color32 brings it
 * back. Text is read into packed bits, split into a Color32 and turned into floats by that type's
 * implicit conversion.
 */
using System.Globalization;

namespace Stage;

/// <summary>A color of four numbers from 0 to 1, not premultiplied.</summary>
public struct Color(float r, float g, float b, float a = 1) : IEquatable<Color>
{
    public float R = r;
    public float G = g;
    public float B = b;
    public float A = a;

    public static Color White => new(1, 1, 1);
    public static Color Black => new(0, 0, 0);
    /// <summary>
    /// Alpha is 0 here as well, since default skips the constructor and its alpha of 1.
    /// </summary>
    public static Color Clear => default;

    /// <summary>Reads "#rrggbb" or "#rrggbbaa", with or without the "#"; false for anything else.</summary>
    public static bool TryParse(ReadOnlySpan<char> text, out Color color)
    {
        var digits = text.StartsWith("#") ? text[1..] : text;
        // Set before the checks, so the caller gets white along with a false result.
        color = White;
        if (digits.Length is not (6 or 8)
            || !uint.TryParse(digits, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var bits))
            return false;
        // Six digits get an opaque alpha at the low end, 8fd3f4 becoming 8fd3f4ff, so both lengths
        // unpack alike from the top byte down.
        if (digits.Length == 6)
            bits = bits << 8 | 0xff;
        color = new Color32((byte)(bits >> 24), (byte)(bits >> 16), (byte)(bits >> 8), (byte)bits);
        return true;
    }

    /// <summary>The color of "#rrggbb" or "#rrggbbaa"; for colors that stand in code.</summary>
    public static Color Parse(string text) =>
        TryParse(text, out var color) ? color : throw new FormatException($"\"{text}\" is no color like #8fd3f4");

    public readonly Color WithAlpha(float a) => new(R, G, B, a);

    public static Color Lerp(Color from, Color to, float share) => from + (to - from) * Calc.Clamp01(share);

    public static Color operator +(Color a, Color b) => new(a.R + b.R, a.G + b.G, a.B + b.B, a.A + b.A);
    public static Color operator -(Color a, Color b) => new(a.R - b.R, a.G - b.G, a.B - b.B, a.A - b.A);
    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);
    public static Color operator *(Color a, float factor) => new(a.R * factor, a.G * factor, a.B * factor, a.A * factor);
    /// <summary>
    /// Compares exactly, so a trip through bytes can break equality: 0.5 comes back as 128/255.
    /// </summary>
    public static bool operator ==(Color a, Color b) => a.R == b.R && a.G == b.G && a.B == b.B && a.A == b.A;
    public static bool operator !=(Color a, Color b) => !(a == b);

    public static implicit operator Vector4(Color c) => new(c.R, c.G, c.B, c.A);
    public static implicit operator Color(Vector4 v) => new(v.X, v.Y, v.Z, v.W);

    public readonly bool Equals(Color other) => this == other;
    public override readonly bool Equals(object? obj) => obj is Color other && this == other;
    public override readonly int GetHashCode() => HashCode.Combine(R, G, B, A);
    public override readonly string ToString() => FormattableString.Invariant($"({R:0.###}, {G:0.###}, {B:0.###}, {A:0.###})");
}
