/*
 * Reads a transition's text into a parameter, a comparison and a number, so that Holds has only to
 * compare.
 */
using System.Globalization;

namespace Stage;

/// <summary>
/// What a transition waits for. Written as text: <c>"Tap"</c>, <c>"!IsFlying"</c>, <c>"Speed > 0.5"</c>, <c>"Mood == 2"</c>,
/// <c>"Mood != 2"</c>.
/// </summary>
public sealed class Condition(NameId parameter, Comparison comparison = Comparison.Is, float value = 0) : ICopiedByReference
{
    private static readonly (string Sign, Comparison Comparison)[] _signs =
    [
        ("==", Comparison.Equal), ("!=", Comparison.Unequal), (">", Comparison.Greater), ("<", Comparison.Less),
    ];

    public NameId Parameter { get; } = parameter;

    public Comparison Comparison { get; } = comparison;

    public float Value { get; } = value;

    public static implicit operator Condition(string text)
    {
        // A sign counts only if it cuts the text into exactly two parts: "Speed > 0.5" gives
        // "Speed" and 0.5. A right side that is no number throws a FormatException.
        foreach (var (sign, comparison) in _signs)
            if (text.Split(sign) is [var name, var value])
                return new(name.Trim(), comparison, float.Parse(value, CultureInfo.InvariantCulture));
        // "!IsFlying" comes this far because it holds "!" but not "!=".
        return text.StartsWith('!') ? new(text[1..].Trim(), Comparison.IsNot) : new(text.Trim());
    }

    /// <summary>
    /// Is and IsNot leave Value aside and ask only whether the parameter is 0.
    /// </summary>
    internal bool Holds(double parameter) => Comparison switch
    {
        Comparison.Is => parameter != 0,
        Comparison.IsNot => parameter == 0,
        Comparison.Greater => parameter > Value,
        Comparison.Less => parameter < Value,
        Comparison.Equal => parameter == Value,
        _ => parameter != Value,
    };
}
