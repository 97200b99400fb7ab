namespace Stage;

/// <summary>Web and mail addresses that open outside of the game.</summary>
public static class Links
{
    /// <summary>In seconds: a second click on the same link within them belongs to the first.</summary>
    private const float DoubleClick = 1;

    private static readonly PerRun<(string? Address, float Time)> _latest = new();

    /// <summary>
    /// Opens an address of http, https or mailto in the user's own program. False, and a line in the log, when it doesn't open.
    /// </summary>
    public static bool Open(string address) => Open(address, "http", "https", "mailto");

    /// <summary>As <see cref="Open(string)"/>, but only http and https.</summary>
    public static bool OpenPage(string address) => Open(address, "http", "https");

    private static bool Open(string address, params ReadOnlySpan<string> schemes)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var parsed) || !schemes.Contains(parsed.Scheme))
        {
            Log.Warn($"\"{address}\" is no {string.Join(" or ", schemes)} address: not opened");
            return false;
        }
        // The checked form: spaces, quotes and the like are escaped in it.
        var checkedAddress = parsed.AbsoluteUri;
        if (_latest.Value is var (latest, time) && latest == checkedAddress && Clock.UnscaledTime - time < DoubleClick)
            return true;
        if (!Host.Current.Window.OpenLink(checkedAddress))
        {
            Log.Warn($"Nothing here opens {checkedAddress}");
            return false;
        }
        _latest.Value = (checkedAddress, Clock.UnscaledTime);
        return true;
    }
}
