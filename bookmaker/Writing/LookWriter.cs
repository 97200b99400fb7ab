/*
 * Translates a look into the kind of a component and a table of its keys, which NodeWriter puts
 * into a node. Write chooses by the type of the look and throws for one that it does not know.
 * Show joins a material, a mesh and the places of its points on the texture, and InLanguages
 * repeats this for each language that has a value of its own. With and Styled change the table
 * they are given and return it, so each component needs a fresh one.
 */
namespace Bookmaker;

/// <summary>Writes what things show as the components of their nodes.</summary>
internal sealed partial class LookWriter(Textures textures)
{
    /// <summary>The kind of the component, and its keys.</summary>
    public (string Kind, Table Keys) Write(Look look, Style style) => look switch
    {
        PictureLook picture => ("mesh", Styled(style, InLanguages(picture.Shape, shape => Show(shape, picture.IsWhole)))),
        TextLook text => ("mesh", Styled(style, InLanguages(text.Text, Show))),
        GlowLook glow => ("glow_mesh", Styled(style, Show(glow.Shape, isWhole: true))),
        BoxLook box => ("mesh", Styled(style, new Table { ["width"] = box.Width * Page.Unit, ["height"] = box.Height * Page.Unit })),
        TapZoneLook => ("tapzone", []),
        PagesLook pages => ("pages_panel", Styled(style, new Table
        {
            ["image"] = textures.NameOf(pages.Frame),
            ["size"] = pages.Size * Page.Unit,
            ["step"] = new Vector2(pages.Gap * Page.Unit, 0),
        })),
        ParticlesLook particles => ("particles", Styled(style, Fly(particles))),
        FramesLook frames => ("frame_animation", Styled(style, new Table
        {
            ["frames"] = frames.Frames.Select(object? (frame) => Show(frame, isWhole: false)).ToList(),
            ["default_frame"] = frames.First - 1,
        })),
        TextPanelLook panel => ("ui_text", Write(panel)),
        ScrollLook scroll => ("scroll", Styled(style, Write(scroll))),
        ScrollBarLook bar => ("scroll", Styled(style, Write(bar))),
        ButtonLook button => ("button", Write(button, style)),
        _ => throw new InvalidOperationException($"Nobody writes a {look.GetType().Name}"),
    };

    /// <summary>Shows nothing, but feels fingers.</summary>
    public static Table Feel(Mesh mesh) => new Table { ["opacity"] = 0f }.With(mesh);

    private Table Write(ButtonLook button, Style style)
    {
        var keys = Styled(style, new Table { ["normal"] = InLanguages(button.Normal, shape => Show(shape, isWhole: false)) });
        if (button.Active != null)
            keys["active"] = InLanguages(button.Active, shape => Show(shape, isWhole: false));
        if (button.IsAnchored)
            keys["anchored"] = true;
        // Written last, so a setting of the same name replaces a key set above.
        foreach (var (key, value) in button.Does.Settings)
            keys[key] = value;
        return keys;
    }

    private Table Fly(ParticlesLook look)
    {
        // Without a shape, a swarm has just the keys that it writes itself.
        var keys = look.Shape is null ? [] : Show(look.Shape, isWhole: false);
        foreach (var (key, value) in look.Swarm.Write(look.Scale, look.PageScale))
            keys[key] = value;
        return keys;
    }

    private Table Show(Shape shape, bool isWhole)
    {
        var mesh = isWhole ? MeshMaker.Whole(shape) : MeshMaker.Outline(shape);
        // The texture places follow the order of the mesh's points, one for each vertex.
        return Material(shape).With(mesh).AddValue("uv0", Array.ConvertAll(mesh.Places, place => textures.PlaceOn(shape, place)));
    }

    /// <summary>A box for each word, which tells the word's number.</summary>
    private Table Show(SetText text)
    {
        // Words are measured from the top of the picture, mesh places from the bottom: in a
        // picture 50 high, a word from 10 to 30 reaches from 20 to 40.
        var height = text.Shape.Picture.Height;
        var places = text.Words.SelectMany(word => (Vector2[])
        [
            (word.Left, height - word.Bottom), (word.Right, height - word.Bottom),
            (word.Right, height - word.Top), (word.Left, height - word.Top),
        ]).ToArray();
        // Each word has four corners, so the second one uses 4, 5, 6 and 4, 6, 7.
        var triangles = text.Words.SelectMany((_, i) => (int[])[4 * i, 4 * i + 1, 4 * i + 2, 4 * i, 4 * i + 2, 4 * i + 3]).ToArray();
        var mesh = Mesh.Of(text.Shape, places, triangles);
        // The word's number comes from a whole division, so vertices 4 to 7 all carry 1.
        return Material(text.Shape).With(mesh)
            .AddValue("uv0", Array.ConvertAll(places, place => textures.PlaceOn(text.Shape, place)))
            .AddValue("uv1", places.Select((_, i) => new Vector2(i / 4, 0)).ToArray())
            .AddValue("shader", "Karaoke");
    }

    private Table Material(Shape shape) =>
        new() { ["materials"] = new List<object?> { new Table { ["key"] = textures.NameOf(shape) } } };

    private static Table InLanguages<T>(InEachLanguage<T> values, Func<T, Table> write)
    {
        // With no other languages the table stands bare. Otherwise the usual value goes under
        // "default" beside the others, and what Styled adds later lies next to these, not inside
        // them.
        if (values.Others.Count == 0)
            return write(values.Usual);
        var languages = new Table { ["default"] = write(values.Usual) };
        foreach (var (language, value) in values.Others)
            languages[language] = write(value);
        return languages;
    }

    private static Table Styled(Style style, Table keys)
    {
        // Keys are written just where the style differs from opacity 1, white and unclipped.
        if (style.Opacity != 1)
            keys["opacity"] = style.Opacity;
        if (style.Tint != Color.White)
            keys["color"] = (Color32)style.Tint;
        if (style.IsClipped)
            keys["clipping"] = true;
        return keys;
    }
}
