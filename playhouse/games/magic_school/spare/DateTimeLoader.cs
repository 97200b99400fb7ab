using System.Globalization;
using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>Asks a web server what time it is, since a device's own clock may be set to anything.</summary>
public sealed class DateTimeLoader : SoleComponent<DateTimeLoader>
{
    private const string Format = "ddd, dd MMM yyyy HH:mm:ss 'GMT'";

    internal string _webRequestPath = AppSettings.TimeServer;
    internal float _timeout = 1;

    private WebRequest? _request;

    /// <summary>What the server said last.</summary>
    public DateTime CurrentDateTime { get; private set; }

    protected override void OnWake() => PublishIfFirst();

    protected override void OnDestroy() => _request?.Abort();

    /// <summary>Calls back with whether <see cref="CurrentDateTime"/> is new. Without an https address, or offline, it never is.</summary>
    public void RequestCurrentDateTime(Action<bool> callback)
    {
        if (!TrustedLocations.IsTrusted(_webRequestPath) || InternetChecker.Instance is not { } checker)
        {
            callback(false);
            return;
        }
        checker.CheckConnection(isConnected =>
        {
            if (isConnected)
                Ask(callback).Forget();
            else
                callback(false);
        });
    }

    /// <summary>Whole days from the second date to the first, whatever the hours.</summary>
    public static int GetPassedDays(DateTime a, DateTime b)
    {
        var days = (a.Date - b.Date).Days;
        Log.Info($"*** {a} \t {b} \t {days} days ***");
        return days;
    }

    private async Task Ask(Action<bool> callback)
    {
        _request?.Abort();
        var request = _request = new WebRequest(_webRequestPath) { Timeout = _timeout };
        await request.Send();
        callback(request.Error == null && Read(request.Header("date")));
    }

    internal bool Read(string? header)
    {
        const DateTimeStyles Universal = DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal;
        if (!DateTime.TryParseExact(header, Format, CultureInfo.InvariantCulture, Universal, out var time))
            return false;
        CurrentDateTime = time;
        Log.Info($"*** Requested time: {time} ***");
        return true;
    }
}
