namespace Playhouse.Services;

public sealed class UserCheckVersionResponse
{
    /// <summary>This version of the app is no longer served.</summary>
    public bool NeedUpdate { get; set; }
}
