namespace Playhouse.Tests.Services;

/// <summary>What waits to be sent to analytics.</summary>
internal static class QueuedEvents
{
    private const string Queue = "user-prefs-sync";

    public static List<Table> Records => [.. Prefs.Load(Queue).Select(entry => entry.Value).OfType<Table>()];

    /// <summary>Each with its own columns, like "tapon_home str_0=Garage".</summary>
    public static IEnumerable<string> All => Records.Select(record => string.Join(' ', record
        .Where(member => member.Key is not "param_time_4" && $"{member.Key}".StartsWith("param_"))
        .Select(member => $"{member.Key}={member.Value}"["param_".Length..])
        .Prepend(record["event"])));

    public static void Clear() => Prefs.Load(Queue).DeleteAll();
}
