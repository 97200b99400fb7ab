/*
 * Parses a decimal number in one pass, without allocating. TryParse reads blanks, sign and whole
 * digits, then leaves what is behind the point to TryAddFraction, which in turn leaves an exponent
 * to TryParseExponent. Each gets the rest of the text as a slice, and false from any of them makes
 * the whole parse fail.
 */
namespace Playhouse.Core;

/// <summary>Reads numbers faster than the platform, and exact to about seven digits.</summary>
internal static class FastFloat
{
    private const int MaxDecimals = 17;
    /// <summary>
    /// Ten to this power is still a finite double, so 0.0e999 stays 0 and doesn't become 0 times
    /// infinity, which is no number.
    /// </summary>
    private const int LargestExponent = 308;

    private static readonly float[] _powersOfTen = [.. Enumerable.Range(0, MaxDecimals + 1).Select(i => (float)Math.Pow(10, i))];

    /// <summary>Reads a number. Exponents are only understood behind a decimal point.</summary>
    public static bool TryParse(ReadOnlySpan<char> text, out float result)
    {
        result = 0;
        var i = 0;
        while (i < text.Length && text[i] <= ' ')
            i++;
        var isNegative = i < text.Length && text[i] == '-';
        // Without a minus the first character must be a digit, so "+5" and ".5" fail.
        if (isNegative)
            i++;
        else if (i == text.Length || !char.IsAsciiDigit(text[i]))
            return false;

        var number = 0f;
        for (; i < text.Length && char.IsAsciiDigit(text[i]); i++)
            number = number * 10 + (text[i] - '0');
        if (i < text.Length && (text[i] != '.' || !TryAddFraction(text[(i + 1)..], ref number)))
            return false;
        result = isNegative ? -number : number;
        return true;
    }

    private static bool TryAddFraction(ReadOnlySpan<char> text, ref float number)
    {
        var fraction = 0L;
        var i = 0;
        for (; i < text.Length && char.IsAsciiDigit(text[i]); i++)
        {
            // Later ones are too small to count.
            if (i < MaxDecimals)
                fraction = fraction * 10 + (text[i] - '0');
        }
        // In "3.25" the fraction is 25 and two digits were read, so 25 / 100 is added. With twenty
        // decimals the first 17 count, and the divisor stops at the same power.
        number += fraction / _powersOfTen[Math.Min(i, MaxDecimals)];
        if (i == text.Length || text[i] <= ' ')
            return true;
        if (text[i] is not ('e' or 'E') || !TryParseExponent(text[(i + 1)..], out var exponent))
            return false;
        // The power is taken as a double, since it can be far beyond a float before the product is
        // narrowed. "1.5e3" gives 1500.
        number = (float)(number * Math.Pow(10, exponent));
        return true;
    }

    private static bool TryParseExponent(ReadOnlySpan<char> text, out int exponent)
    {
        exponent = 0;
        foreach (var c in text is ['-' or '+', ..] ? text[1..] : text)
        {
            if (!char.IsAsciiDigit(c))
                return false;
            // The limit at each digit keeps a long exponent from overflowing the int.
            exponent = Math.Min(exponent * 10 + (c - '0'), LargestExponent);
        }
        if (text.StartsWith('-'))
            exponent = -exponent;
        return true;
    }
}
