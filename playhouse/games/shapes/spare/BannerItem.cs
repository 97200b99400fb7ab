namespace Playhouse.Games.Shapes;

/// <summary>A banner in one language.</summary>
public sealed class BannerItem
{
    public string language { get; init; } = "";
    public string imagePath { get; init; } = "";
    public string url { get; init; } = "";
}
