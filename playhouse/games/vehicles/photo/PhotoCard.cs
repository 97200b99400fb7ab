using Playhouse.Gameplay;

namespace Playhouse.Games.Vehicles;

/// <summary>The card on which the photo of a trip's end is shown.</summary>
public static class PhotoCard
{
    public static Vector2 Size => (1160, 960);

    /// <summary>Fills what it hangs on, and wobbles under a finger. The picture belongs into its <see cref="RawImage"/>.</summary>
    public static SceneObject Make()
    {
        var card = new SceneObject("Card", LayoutRect.Fill(0));
        card.Add("Picture", LayoutRect.At(Alignment.Center, (0, 28), (1024, 768)), new RawImage());
        card.Add("Border", LayoutRect.Fill(0), new Image { Sprite = Content.Art("garage/photo-frame") });
        card.Add("Ribbon", LayoutRect.At(Alignment.Bottom, (0, 16), (900, 94)), new Image { Sprite = Content.Art("garage/photo-ribbon") });
        return card.Ticklish(Movements.Wobble, "page-turn");
    }
}
