namespace Playhouse.Games.Shapes;

/// <summary>A banner in one language.</summary>
public sealed class BannerItem
{
    public string language = "";
    public string imagePath = "";
    public string url = "";
}
