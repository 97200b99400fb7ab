namespace Playhouse.Services;

/// <summary>Asks for the server's actions, and begins them.</summary>
public sealed class KelvoServerActions : Component, IKelvoServerAction
{
    private KelvoServerRequestCall _server = null!;

    protected override void OnWake() => _server = Get<KelvoServerRequestCall>()!;

    public Task<ActionResponse?> CheckAction(string actionKey) => CallAction(actionKey, Constants.CheckAction);

    public Task<ActionResponse?> InitAction(string actionKey) => CallAction(actionKey, Constants.InitAction);

    public async Task<ActionResponse?> CallAction(string actionKey, string path) =>
        (await _server.PostRequest<ActionResponse>(path, new KelvoAction(actionKey))).Data;
}
