namespace Stage;

/// <summary>Web and mail addresses that open outside of the game.</summary>
public static class Links
{
    /// <summary>Only http, https and mailto. False, and a line in the log, when it doesn't open.</summary>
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
        if (Host.Current.Window.OpenLink(parsed.AbsoluteUri))
            return true;
        Log.Warn($"Nothing here opens {parsed.AbsoluteUri}");
        return false;
    }
}
