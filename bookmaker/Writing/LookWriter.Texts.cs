namespace Bookmaker;

// Texts that scroll, and the bars beside them.
internal sealed partial class LookWriter
{
    /// <summary>Pixels of a text box for a unit of 100 pixels of the page.</summary>
    private const float BoxPixels = Page.Unit / 0.041f;

    /// <summary>The player counts paddings in steps of so many pixels of the text box.</summary>
    private const float PaddingStep = 14;

    private static Table Write(TextPanelLook look)
    {
        var keys = new Table
        {
            ["content"] = Contents(look.Texts),
            ["size"] = look.Size * BoxPixels,
            ["padding"] = Padding(top: 0.05f, right: 0.45f, bottom: 0.05f, left: 0.1f),
            ["has_background"] = look.Size != Vector2.Zero,
            ["rounded_corners"] = true,
            ["shadow"] = true,
            ["background_color"] = look.Paper,
        };
        if (look.Expanded is not var (at, size))
            return keys;
        var letters = LettersOf(look.LetterSize);
        return keys.AddValues(
            "has_expanded_background", true,
            "expand_position", new Vector2(at.X - size.X / 2, -at.Y - size.Y / 2) * BoxPixels,
            "expand_size", size * BoxPixels,
            "expand_padding", Padding(top: 0.15f, right: 0.6f, bottom: 0.5f, left: 0.25f),
            "expand_speed", 0.4f,
            "expand_font_size", letters,
            "expand_font_size_min", letters * 3 / 4,
            "expand_font_size_max", letters * 7 / 4,
            "expand_font_size_step", Math.Max(letters / 6, 1));
    }

    /// <summary>The picture is written as large as its window: the player makes it higher.</summary>
    private Table Write(ScrollLook look)
    {
        var (picture, half) = (look.Picture.Usual.Picture, new Vector2(look.Width, look.Height) * 50);
        var keys = InLanguages(look.Picture, shape => Material(shape)
            .With(new Mesh([-half, (half.X, -half.Y), half, (-half.X, half.Y)], [], [0, 1, 2, 0, 2, 3]))
            .AddValue("uv0", new Vector2[] { (0, 0), (1, 0), (1, 1), (0, 1) }));
        keys["width"] = look.Width * Page.Unit;
        keys["height"] = look.Height * Page.Unit;
        keys["height_scale"] = picture.Height / picture.Scale / 100 / look.Height;
        return keys;
    }

    /// <summary>A bar is stretched in its middle.</summary>
    private Table Write(ScrollBarLook look)
    {
        var (width, height) = (look.Shape.Picture.Width, look.Shape.Picture.Height);
        var places = new[] { 0, height / 2f, height / 2f, height }.SelectMany(y => new Vector2[] { (0, y), (width, y) }).ToArray();
        var mesh = Mesh.Of(look.Shape, places, [0, 1, 3, 0, 3, 2, 2, 3, 5, 2, 5, 4, 4, 5, 7, 4, 7, 6]);
        var stretch = MathF.Max(look.Length * 100 - height / look.Shape.Picture.Scale, 0) / 2;
        for (var i = 0; i < mesh.Points.Length; i++)
            mesh.Points[i] += (0, i < 4 ? -stretch : stretch);
        return Material(look.Shape).With(mesh)
            .AddValue("uv0", Array.ConvertAll(places, place => textures.PlaceOn(look.Shape, place)))
            .AddValue("type", look.IsThumb ? "UIScrollButton" : "UIScrollPanel")
            .AddValue("height", look.Way * Page.Unit);
    }

    /// <summary>Text boxes have keys of their own for some languages.</summary>
    private static Table Contents(IReadOnlyList<(string Language, string Text)> texts)
    {
        var keys = new Table { ["default"] = texts[0].Text };
        foreach (var (language, text) in texts)
            keys[language switch
            {
                "pt" => "pt_Pt",
                "de" or "es" or "fr" or "it" => $"{language}_{language.ToUpperInvariant()}",
                _ => language,
            }] = text;
        return keys;
    }

    /// <summary>Paddings as the player counts them, from units of 100 pixels.</summary>
    private static Vector4 Padding(float top, float right, float bottom, float left) =>
        (top * BoxPixels / PaddingStep, right * BoxPixels / PaddingStep, bottom * BoxPixels / PaddingStep, left * BoxPixels / PaddingStep);

    private static int LettersOf(float pixels) => (int)MathF.Round(pixels / 100 * BoxPixels);
}
