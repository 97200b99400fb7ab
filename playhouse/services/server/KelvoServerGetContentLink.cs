namespace Playhouse.Services;

/// <summary>Learns from the server where content packs lie, and has them fetched from there.</summary>
public sealed class KelvoServerGetContentLink : Component
{
    /// <summary>Stands for that place in the addresses of packs.</summary>
    internal string _changeableInternalId = ContentLinkReplacer.UnknownPlace;

    private KelvoServerRequestCall _server = null!;
    private ContentLinkReplacer _replacer = null!;

    protected override void OnWake()
    {
        _server = Get<KelvoServerRequestCall>()!;
        _replacer = new ContentLinkReplacer(_changeableInternalId);
        Redirect();
    }

    protected override void OnEnable() => ListenUntilDisabled(Signals.Get<OnGetStoreStateSignal>(), OnStoreState);

    private void OnStoreState(StoreData? store)
    {
        if (store is { StoreVersions.Length: > 0 })
            GetContentLink().Forget();
    }

    private async Task GetContentLink()
    {
        var reply = await _server.PostRequest<ContentAssetsResponse>(Constants.ContentAssets, new ContentAssetsRequest());
        if (reply.HaveError())
            return;
        Keep(reply.Data?.GetPlatformContentLink() ?? "");
        Redirect();
        Signals.Get<OnGetContentLinkSignal>().Dispatch(reply.Data);
    }

    private static void Keep(string location)
    {
        if (TrustedLocations.IsSecure(location))
            KelvoServerPrefs.ContentAssetsStoragePath = location.TrimEnd('/');
        else if (location != "")
            Log.Warn($"The server names {location} as the place of content packs, which is no https address");
    }

    private void Redirect()
    {
        if (KelvoServerPrefs.ContentAssetsStoragePath is { Length: > 0 } location)
            _replacer.SetUrlToContent(location);
    }
}
