namespace Playhouse.Services;

/// <summary>Asks where the content packs of this version lie.</summary>
public sealed class ContentAssetsRequest : BaseRequest
{
    public string Version { get; } = KelvoServerPrefs.Configuration.SelectedVersionStore;
}
