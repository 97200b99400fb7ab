namespace Playhouse.Core;

/// <summary>Times as files and servers write them: in whole seconds since the start of 1970.</summary>
public static class DateTimeExtension
{
    /// <summary>Takes the date as it reads, in whatever time zone.</summary>
    public static long UnixTime(this DateTime date) => (date - DateTime.UnixEpoch).Ticks / TimeSpan.TicksPerSecond;

    public static DateTime ToDateTime(this long seconds) => DateTime.UnixEpoch + TimeSpan.FromSeconds(seconds);
}
