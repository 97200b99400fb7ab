namespace Playhouse.Services;

/// <summary>Fetches values that the server keeps under keys.</summary>
public sealed class KelvoCustomData : Component
{
    private KelvoServerRequestCall _server = null!;

    protected override void OnWake() => _server = Get<KelvoServerRequestCall>()!;

    /// <summary>Null when there is none, or the server can't be asked.</summary>
    public async Task<CustomDataResponse<T>?> GetCustomData<T>(string key)
    {
        var reply = await _server.PostRequest<CustomDataResponse<T>>(Constants.CustomData, new KelvoAction(key));
        return reply.HaveError() ? null : reply.Data;
    }
}
