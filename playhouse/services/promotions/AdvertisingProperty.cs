namespace Playhouse.Services;

/// <summary>What a publisher promotes at one place.</summary>
public class AdvertisingProperty
{
    public bool IsActive { get; set; }

    /// <summary>The apps, in the order in which they are shown.</summary>
    public AdContainer?[]? AdContainers { get; set; }
}
