namespace Playhouse.Games.Vehicles;

/// <summary>Builds a <see cref="Photograph"/> with all that it shows.</summary>
public static class PhotoOverlay
{
    // The button in the corner stays free.
    private const int BelowButtons = -10;

    /// <param name="from">Behind the card, as it comes in.</param>
    /// <param name="to">The color that this turns into.</param>
    /// <param name="trim">The drawing on the card's lower edge.</param>
    public static SceneObject Make(Color from, Color to, string trim)
    {
        var overlay = new SceneObject("Photo", new Canvas { Order = BelowButtons });
        var backlayer = overlay.Add("Back layer", LayoutRect.Fill(0)).Add(new Image { Color = from });
        var frame = overlay.Add("Frame", LayoutRect.At(Alignment.Center, size: PhotoCard.Size));
        var card = frame.Add(PhotoCard.Make(trim));
        var flash = overlay.Add("Flash", LayoutRect.Fill(0)).Add(new Image { Color = Color.White, TakesPointers = false });
        var photograph = overlay.Add(new Photograph
        {
            _flash = flash,
            _image = card.GetBelow<RawImage>()!,
            _photo = frame.Rect,
            _backlayer = backlayer,
            _bgStartColor = from,
            _bgEndColor = to,
        });
        var shutter = Content.Sound("garage/shutter");
        photograph._onShowEvent.Add(() => shutter.PlayOnce());
        return overlay;
    }
}
