namespace Playhouse.Services;

/// <summary>Asks whether this version of the app is still served.</summary>
public sealed class UserCheckVersionRequest : BaseRequest
{
    public string Version { get; } = KelvoServerPrefs.Configuration.SelectedVersionStore;
}
