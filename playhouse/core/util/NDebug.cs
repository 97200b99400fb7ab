using System.Diagnostics;

namespace Playhouse.Core;

/// <summary>
/// Notes of the games to their developers. None is ever written: the compiler leaves the calls out, with all that would be
/// worked out for them.
/// </summary>
public static class NDebug
{
    private const string Never = "NEVER";

    [Conditional(Never)]
    public static void Log(params object?[] values) { }

    [Conditional(Never)]
    public static void LogWarning(params object?[] values) { }

    [Conditional(Never)]
    public static void LogError(params object?[] values) { }

    [Conditional(Never)]
    public static void LogAssertion(params object?[] values) { }

    [Conditional(Never)]
    public static void LogException(Exception error) { }

    /// <summary>A line for each value that is there.</summary>
    public static string ConvertToString(params object?[] values) => string.Concat(values.OfType<object>().Select(v => $"{v}\n"));
}
