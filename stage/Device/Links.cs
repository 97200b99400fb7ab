namespace Stage;

/// <summary>Web and mail addresses that open outside of the game.</summary>
public static class Links
{
    /// <summary>Only http, https and mailto. False, and a line in the log, when it doesn't open.</summary>
    public static bool Open(string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var parsed)
            || parsed.Scheme is not ("http" or "https" or "mailto"))
        {
            Log.Warn($"\"{address}\" is no web or mail address: not opened");
            return false;
        }
        // The checked form: spaces, quotes and the like are escaped in it.
        if (Host.Current.Window.OpenLink(parsed.AbsoluteUri))
            return true;
        Log.Warn($"Nothing here opens {parsed.AbsoluteUri}");
        return false;
    }
}
