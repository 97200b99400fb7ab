namespace Playhouse.Games.Shapes;

/// <summary>All banners, as they come in JSON.</summary>
public sealed class BannerContainer
{
    public BannerGroup[] marketingBannersLocolized { get; init; } = [];
}
