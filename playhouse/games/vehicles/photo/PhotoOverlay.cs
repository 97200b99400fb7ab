using Playhouse.Gameplay;

namespace Playhouse.Games.Vehicles;

/// <summary>Builds a <see cref="Photograph"/> with all that it shows.</summary>
public static class PhotoOverlay
{
    // The button in the corner stays free.
    private const int BelowButtons = -10;

    /// <summary>Beside the card: place from the middle, in units, and size of each firework.</summary>
    private static readonly (float X, float Y, float Size)[] _fireworks =
        [(-7.6f, 2.2f, 0.9f), (7.4f, 0.4f, 1), (-7.2f, -2.6f, 0.75f), (7.8f, 3.6f, 0.7f)];

    /// <param name="from">Behind the card, as it comes in.</param>
    /// <param name="to">The color that this turns into.</param>
    /// <param name="trim">The drawing on the card's lower edge.</param>
    public static SceneObject Make(Color from, Color to, string trim)
    {
        var overlay = new SceneObject("Photo", new Canvas { Order = BelowButtons });
        var backlayer = overlay.Add("Back layer", LayoutRect.Fill(0)).Add(new Image { Color = from });
        AddParty(backlayer.SceneObject);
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

    /// <summary>Fireworks and confetti go on as long as the layer is there.</summary>
    private static void AddParty(SceneObject backlayer)
    {
        var party = backlayer.Add("Party", LayoutRect.At(Alignment.Center));
        party.Transform.Scale = new Vector3(Screen.PixelsPerUnit, Screen.PixelsPerUnit, 1);
        var confetti = Bursts.Confetti();
        confetti.Loops = confetti.PlayOnEnable = true;
        confetti.Rate = 18;
        party.Add("Confetti", at: (0, 5.8f), confetti);
        foreach (var (i, (x, y, size)) in _fireworks.Index())
            party.Add(Fireworks.MakeLasting(Bursts.PartyColors[i], 1 + 0.6f * i, (x, y, 0), size, order: 0)).Active = true;
    }
}
