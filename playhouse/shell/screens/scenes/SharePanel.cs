namespace Playhouse.Shell;

/// <summary>A picture like a photo on a table, and beside it what is said with it and the button that saves it.</summary>
internal static class SharePanel
{
    /// <summary>The edge of the card around the picture, which is thicker below.</summary>
    private static readonly Margins _edge = new(-24, -24, -24, -32);

    public static SceneObject Make()
    {
        var screen = new ShareScreen { _showType = ScreenShowType.Scale };
        var panel = screen.Frame("share-title", (1560, 800));

        var photo = panel.Add("Photo", LayoutRect.At(Alignment.Center, (-250, 0), (776, 500)));
        photo.Add("Card", LayoutRect.Fill(_edge), new Image { Sprite = Content.Art("photo-card") });
        screen._frame = photo.Rect;
        screen._picture = photo.Add("Picture", LayoutRect.Fill()).Add(new RawImage());

        var words = panel.Add("Words", LayoutRect.Fill(new Margins(990, 130, 150, 140)));
        screen._text = words.Add("Text", LayoutRect.At(Alignment.Top, default, (440, 280))).Add(Words(50));
        screen._link = words.Add("Link", LayoutRect.At(Alignment.Top, (0, -290), (440, 50))).Add(Words(30));
        screen._saveButton = words.AddMainButton("Save", "share-save", LayoutRect.At(Alignment.Bottom, (0, 0), (440, 136)))
            .Clicks(screen.Save).SceneObject;
        return ParentScreens.Closable(panel);
    }

    private static Label Words(float size) =>
        new() { Font = "OpenSans-SemiBold", MaxFontSize = size, Wraps = true, Alignment = Alignment.Center, Color = Panels.Ink };
}
