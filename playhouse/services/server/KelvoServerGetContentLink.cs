namespace Playhouse.Services;

/// <summary>Learns from the server where content packs lie, and has them fetched from there.</summary>
public sealed class KelvoServerGetContentLink : Component
{
    /// <summary>Stands for that place in the addresses of packs.</summary>
    internal string _changeableInternalId = ContentLinkReplacer.UnknownPlace;

    private KelvoServerRequestCall _server = null!;
    private ContentLinkReplacer _replacer = null!;
    private Task<bool>? _answer;

    /// <summary>Ends with the last question, at once when there was none.</summary>
    public Task Answer => _answer ?? Task.CompletedTask;

    /// <summary>Whether the last question got no answer.</summary>
    public bool HasFailed => _answer is { IsCompletedSuccessfully: true, Result: false };

    protected override void OnWake()
    {
        _server = Get<KelvoServerRequestCall>()!;
        _replacer = new ContentLinkReplacer(_changeableInternalId);
        Redirect();
    }

    protected override void OnEnable() => ListenUntilDisabled(Signals.Get<OnGetStoreStateSignal>(), OnStoreState);

    public void Ask() => (_answer = GetContentLink()).Forget();

    private void OnStoreState(StoreData? store)
    {
        if (store is { StoreVersions.Length: > 0 })
            Ask();
    }

    /// <summary>False when no answer came.</summary>
    private async Task<bool> GetContentLink()
    {
        var reply = await _server.PostRequest<ContentAssetsResponse>(Constants.ContentAssets, new ContentAssetsRequest());
        if (reply.HaveError())
            return false;
        Keep(reply.Data?.GetPlatformContentLink() ?? "");
        Redirect();
        Signals.Get<OnGetContentLinkSignal>().Dispatch(reply.Data);
        return true;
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
