using Playhouse.Gameplay;

namespace Playhouse.Games.Vehicles;

/// <summary>The card on which the photo of a trip's end is shown.</summary>
public static class PhotoCard
{
    public static Vector2 Size => (1160, 960);

    /// <summary>Fills what it hangs on, and wobbles under a finger. The picture belongs into its <see cref="RawImage"/>.</summary>
    /// <param name="trim">The drawing on the card's lower edge.</param>
    public static SceneObject Make(string trim = "photo-ribbon")
    {
        var card = new SceneObject("Trip photo", LayoutRect.Fill(0));
        card.Add("Picture", LayoutRect.At(Alignment.Center, (0, 28), (1024, 768)), new RawImage());
        card.Add("Border", LayoutRect.Fill(0), new Image { Sprite = Content.Art("garage/photo-frame") });
        var picture = Content.Art($"garage/{trim}");
        card.Add("Trim", LayoutRect.At(Alignment.Bottom, size: picture.Shape.Size * Screen.PixelsPerUnit), new Image { Sprite = picture });
        return card.WithTouchReaction(Movements.Wobble, "page-turn");
    }
}
