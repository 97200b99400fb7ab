using System.Diagnostics;

namespace Playhouse.Core;

/// <summary>
/// Notes of the games to their developers. None is ever written: the compiler leaves the calls out, with all that they would
/// work out for them, unless a build defines the symbol.
/// </summary>
public static class NDebug
{
    private const string Symbol = "GAME_NOTES";

    [Conditional(Symbol)]
    public static void Log(params object?[] values) { }

    [Conditional(Symbol)]
    public static void LogWarning(params object?[] values) { }

    [Conditional(Symbol)]
    public static void LogError(params object?[] values) { }

    [Conditional(Symbol)]
    public static void LogAssertion(params object?[] values) { }

    [Conditional(Symbol)]
    public static void LogException(Exception error) { }

    /// <summary>A line for each value that is there.</summary>
    public static string ConvertToString(params object?[] values) => string.Concat(values.OfType<object>().Select(v => $"{v}\n"));
}
