/*
 * Turns a short text into a comparison and tests a parameter's number against it. The conversion
 * looks for a comparison sign first and falls back to the yes-or-no forms, which Holds decides by
 * zero or non-zero alone.
 */
using System.Globalization;

namespace Stage;

/// <summary>
/// What a transition waits for. Written as text: <c>"Tap"</c>, <c>"!IsFlying"</c>, <c>"Speed > 0.5"</c>, <c>"Mood == 2"</c>, <c>"Mood != 2"</c>.
/// </summary>
public sealed record Condition(string Parameter, Comparison Comparison = Comparison.Is, float Value = 0) : IShared
{
    private static readonly (string Sign, Comparison Comparison)[] _signs =
    [
        ("==", Comparison.Equal), ("!=", Comparison.Unequal), (">", Comparison.Greater), ("<", Comparison.Less),
    ];

    internal NameId Id { get; } = Parameter;

    public static implicit operator Condition(string text)
    {
        // "Speed > 0.5" splits into "Speed " and " 0.5": the name is trimmed here, while
        // float.Parse accepts the space itself and throws on anything but a number.
        foreach (var (sign, comparison) in _signs)
            if (text.Split(sign) is [var name, var value])
                return new(name.Trim(), comparison, float.Parse(value, CultureInfo.InvariantCulture));
        return text.StartsWith('!') ? new(text[1..].Trim(), Comparison.IsNot) : new(text.Trim());
    }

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
