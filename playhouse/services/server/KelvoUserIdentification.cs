using System.Globalization;

namespace Playhouse.Services;

/// <summary>
/// Makes this device known to the server, as soon as the internet is there, and asks for what the server has for it until all is told.
/// </summary>
public sealed class KelvoUserIdentification : Component
{
    /// <summary>Seconds from a failed try to the next.</summary>
    internal const float RetryDelay = 10;

    private KelvoServerRequestCall _server = null!;
    private KelvoServerUserData _userData = null!;
    private KelvoServerGetContentLink _contentLink = null!;
    private User? _user;
    private Task? _asking;

    /// <summary>False when there is no safe way to the server, and once it wants another version of the app.</summary>
    public bool CanAsk => _server.CanAsk && !_userData.NeedsUpdate;

    private bool IsAllTold => _user != null && _userData.HasStoreData && !_contentLink.HasFailed;

    protected override void OnWake()
    {
        _server = Get<KelvoServerRequestCall>()!;
        _userData = Get<KelvoServerUserData>()!;
        _contentLink = Get<KelvoServerGetContentLink>()!;
        if (CanAsk)
            AwaitConnection();
    }

    protected override void OnEnable() => ListenUntilDisabled(Signals.Get<KelvoIdentSignal>(), Ident);

    protected override void OnDestroy() => InternetChecker.Instance?.UnsubscribeWaitAction(AskUntilAllIsTold);

    /// <summary>One try, whether the internet is there or not.</summary>
    public void Ident() => IdentUser().Forget();

    /// <summary>Null when the server knows nobody, or can't be asked.</summary>
    public async Task<User?> IdentUser()
    {
        var ident = await _server.PostRequest<User>(Constants.Ident, new Ident(Languages.Code));
        if (ident.HaveError())
            return ident.Data;
        _user = ident.Data;
        KelvoServerPrefs.DeviceID = ident.Data?.ID.ToString(CultureInfo.InvariantCulture);

        var version = await _server.PostRequest<UserCheckVersionResponse>(Constants.CheckVersion, new UserCheckVersionRequest());
        if (!version.HaveError())
            _userData.NeedsUpdate = version.Data is { NeedUpdate: true };
        if (_userData.NeedsUpdate)
            Signals.Get<RequireUpdateSignal>().Dispatch();
        else
            await _userData.UpdateAllData();
        return ident.Data;
    }

    /// <summary>Asks once for the first thing that is missing on the way to the content packs, and for what follows from it.</summary>
    /// <returns>Ends with the answers, good or bad. Who calls meanwhile shares them.</returns>
    public Task AskForPacks() => _asking is { IsCompleted: false } ? _asking : _asking = Ask();

    private async Task Ask()
    {
        if (!CanAsk)
            return;
        if (_user == null)
            await IdentUser();
        else if (_contentLink.HasFailed)
            _contentLink.Ask();
        else
            await _userData.GetStoreData();
        // The store's state has made it ask.
        await _contentLink.Answer;
    }

    private void AwaitConnection() => InternetChecker.Instance?.InvokeOnConnection(AskUntilAllIsTold);

    private void AskUntilAllIsTold() => TryAll().Forget();

    private async Task TryAll()
    {
        // A tap on a game may have asked since the last try, and may still wait for its answer.
        await _contentLink.Answer;
        if (!IsAllTold)
            await AskForPacks();
        if (!IsAllTold && this.Alive() is { CanAsk: true })
            Delay(AwaitConnection, RetryDelay);
    }
}
