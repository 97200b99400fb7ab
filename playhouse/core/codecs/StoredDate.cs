namespace Playhouse.Core;

/// <summary>Dates as whole seconds since the start of 1980, UTC.</summary>
internal static class StoredDate
{
    private static readonly DateTime _first = new(1980, 1, 1, 0, 0, 0, DateTimeKind.Utc);

    /// <summary>In local time.</summary>
    public static DateTime Of(uint seconds) => _first.AddSeconds(seconds).ToLocalTime();

    /// <summary>Null for dates before 1980 or after early 2116.</summary>
    public static uint? SecondsOf(DateTime date)
    {
        var seconds = (date.ToUniversalTime() - _first).Ticks / TimeSpan.TicksPerSecond;
        return seconds is >= 0 and <= uint.MaxValue ? (uint)seconds : null;
    }
}
