namespace Playhouse.Games.Shapes;

/// <summary>A banner in all its languages.</summary>
public sealed class BannerGroup
{
    public BannerItem[] bannersLocalized { get; init; } = [];
}
