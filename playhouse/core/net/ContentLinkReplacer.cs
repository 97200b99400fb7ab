namespace Playhouse.Core;

/// <summary>Fetches content packs from where a server says that they are. The last one made counts.</summary>
public sealed class ContentLinkReplacer
{
    /// <summary>The placeholder for the place of the app's own packs in <see cref="HostOptions.PackSource"/>.</summary>
    public const string UnknownPlace = "{content}";

    private readonly string _changeableInternalId;
    private string? _targetPathToContent;

    /// <param name="changeableInternalId">What stands in for the place until it is known.</param>
    public ContentLinkReplacer(string changeableInternalId)
    {
        _changeableInternalId = changeableInternalId;
        ContentPacks.Redirect = ReplaceInternalId;
    }

    public void SetUrlToContent(string url)
    {
        if (!TrustedLocations.IsTrusted(url))
        {
            Log.Warn($"[ContentLinkReplacer] {url} is no https address: content packs don't come from there");
            return;
        }
        _targetPathToContent = url;
        Log.Info("[ContentLinkReplacer] Set new content remote path " + url);
    }

    /// <summary>As long as the place is unknown the address stays as it is, and loading from it fails.</summary>
    public string ReplaceInternalId(string location) =>
        _targetPathToContent != null && location.StartsWith(_changeableInternalId, StringComparison.Ordinal)
            ? location.Replace(_changeableInternalId, _targetPathToContent)
            : location;
}
