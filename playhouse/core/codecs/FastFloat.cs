/*
 * Parses text in one pass from left to right: blanks, a minus sign, the whole part, the decimals,
 * then an exponent, which TryParseExponent reads. It keeps nothing between calls except a table of
 * powers of ten. Whatever stands behind a blank that follows the decimals is ignored.
 */
namespace Playhouse.Core;

/// <summary>Reads numbers faster than the platform, and exact to about seven digits.</summary>
internal static class FastFloat
{
    /// <summary>
    /// Seventeen digits stay below 10^17, which a long can hold, and the table of powers ends at
    /// the same number.
    /// </summary>
    private const int MostDecimals = 17;
    /// <summary>
    /// The largest power of ten that a double holds. A higher one would be infinite, and 0 times
    /// infinity is no number.
    /// </summary>
    private const int LargestExponent = 308;

    private static readonly float[] _powersOfTen = [.. Enumerable.Range(0, MostDecimals + 1).Select(i => (float)Math.Pow(10, i))];

    /// <summary>Exponents are only understood behind a point.</summary>
    public static bool TryParse(ReadOnlySpan<char> text, out float result)
    {
        result = 0;
        var i = 0;
        while (i < text.Length && text[i] <= ' ')
            i++;
        if (i == text.Length)
            return false;

        var sign = 1;
        if (text[i] == '-')
        {
            sign = -1;
            i++;
        }
        else if (!char.IsAsciiDigit(text[i]))
        {
            return false;
        }

        var whole = 0f;
        for (; i < text.Length && char.IsAsciiDigit(text[i]); i++)
            whole = whole * 10 + (text[i] - '0');
        if (i == text.Length)
        {
            result = sign * whole;
            return true;
        }
        if (text[i++] != '.')
            return false;

        long fraction = 0;
        var decimals = 0;
        for (; i < text.Length && char.IsAsciiDigit(text[i]); i++)
        {
            // Later ones are too small to count.
            if (decimals == MostDecimals)
                continue;
            fraction = fraction * 10 + (text[i] - '0');
            decimals++;
        }
        // For "-2.50" whole is 2, fraction 50 and decimals 2, which gives -(2 + 50 / 100) = -2.5.
        var value = sign * (whole + fraction / _powersOfTen[decimals]);

        var exponent = 0;
        if (i < text.Length && text[i] > ' ' && !(text[i] is 'e' or 'E' && TryParseExponent(text[(i + 1)..], out exponent)))
            return false;
        result = exponent == 0 ? value : (float)(value * Math.Pow(10, exponent));
        return true;
    }

    private static bool TryParseExponent(ReadOnlySpan<char> text, out int exponent)
    {
        exponent = 0;
        var isNegative = text.StartsWith('-');
        foreach (var c in text is ['-' or '+', ..] ? text[1..] : text)
        {
            if (!char.IsAsciiDigit(c))
                return false;
            // The limit is applied at each digit, so a long row of them can't overflow the int.
            exponent = Math.Min(exponent * 10 + (c - '0'), LargestExponent);
        }
        if (isNegative)
            exponent = -exponent;
        return true;
    }
}
