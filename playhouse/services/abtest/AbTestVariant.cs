namespace Playhouse.Services;

/// <summary>What happens on devices that have this variant.</summary>
public sealed class AbTestVariant
{
    /// <summary>Without its platform.</summary>
    public required string AbTestVariantName { get; init; }

    public SceneEvent OnRightAbTestVariant { get; } = new();
}
