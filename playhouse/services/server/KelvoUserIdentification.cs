using System.Globalization;

namespace Playhouse.Services;

/// <summary>Makes this device known to the server, as soon as the internet is there, and fetches what the server has for it.</summary>
public sealed class KelvoUserIdentification : Component
{
    /// <summary>Seconds from a failed try to the next.</summary>
    internal const float RetryDelay = 10;

    private KelvoServerRequestCall _server = null!;
    private KelvoServerUserData _userData = null!;

    protected override void OnWake()
    {
        _server = Get<KelvoServerRequestCall>()!;
        _userData = Get<KelvoServerUserData>()!;
        if (_server.CanAsk)
            AwaitConnection();
    }

    protected override void OnEnable() => ListenUntilDisabled(Signals.Get<KelvoIdentSignal>(), Ident);

    protected override void OnDestroy() => InternetChecker.Instance?.UnsubscribeWaitAction(IdentUntilKnown);

    /// <summary>One try, whether the internet is there or not.</summary>
    public void Ident() => IdentUser().Forget();

    /// <summary>Null when the server knows nobody, or can't be asked.</summary>
    public async Task<User?> IdentUser()
    {
        var ident = await _server.PostRequest<User>(Constants.Ident, new Ident(Languages.Code));
        if (ident.HaveError())
            return ident.Data;
        KelvoServerPrefs.DeviceID = ident.Data?.ID.ToString(CultureInfo.InvariantCulture);

        var version = await _server.PostRequest<UserCheckVersionResponse>(Constants.CheckVersion, new UserCheckVersionRequest());
        if (!version.HaveError() && version.Data is { NeedUpdate: true })
            Signals.Get<RequireUpdateSignal>().Dispatch();
        else
            await _userData.UpdateAllData();
        return ident.Data;
    }

    private void AwaitConnection() => InternetChecker.Instance?.InvokeOnConnection(IdentUntilKnown);

    private void IdentUntilKnown() => TryIdent().Forget();

    private async Task TryIdent()
    {
        if (await IdentUser() == null && this.Alive() != null)
            Delay(AwaitConnection, RetryDelay);
    }
}
