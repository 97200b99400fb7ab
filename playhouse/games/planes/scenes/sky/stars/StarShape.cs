namespace Playhouse.Games.Planes;

/// <summary>The soft shape of a picture whose stars are still to be caught.</summary>
internal static class StarShape
{
    /// <param name="drawing">Of the picture: "star-fish" has "shape-fish".</param>
    public static SpriteRenderer Of(string drawing) => new()
    {
        Sprite = Content.Art(drawing.Replace("star-", "shape-")),
        Color = Color.Parse("#e3deff").WithAlpha(0.26f),
        Order = -2,
    };

    /// <summary>A dotted line from star to star.</summary>
    public static LineRenderer Dots => new()
    {
        Sprite = Content.Art("picture-dots"),
        RepeatsSprite = true,
        Width = 0.2f,
        Color = Color.White.WithAlpha(0.6f),
        Order = -1,
    };
}
