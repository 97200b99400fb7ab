/*
 * Turns one page into the table that describes its scene, and lists the files that go with it. On
 * construction it gathers the shapes of the standing things and their descendants into one set of
 * textures, which both the files and the looks of the nodes draw on. Write fills the scene with
 * settings, nodes and cues, where a Reference may still stand in for an id. A last pass through
 * Finish replaces these by what they resolve to for this page.
 */
namespace Bookmaker;

/// <summary>Writes one page, with everything that stands and happens on it.</summary>
internal sealed class PageWriter(Page page)
{
    private readonly Textures _textures = new(page.Name, page.Standing.SelectMany(Shapes).Concat(page.Pictures));

    public IEnumerable<(string Name, Func<byte[]> File)> Files => [.. _textures.Files, .. page.Files, .. Thumbnail];

    /// <summary>
    /// The picture is drawn and encoded only when the returned function is called, not when the
    /// files are listed.
    /// </summary>
    private IEnumerable<(string Name, Func<byte[]> File)> Thumbnail =>
        page.Thumbnail is { } draw ? [($"screen-{page.Id}.webp", () => Textures.Encode(draw()))] : [];

    public Table Write()
    {
        var spread = page.IsSpread ? new SpreadWriter(page) : null;
        var nodes = new NodeWriter(page, new LookWriter(_textures), spread);
        var scene = new Table
        {
            ["id"] = page.Id,
            ["name"] = page.Title,
            ["type"] = page.Kind switch
            {
                PageKind.MainMenu => "mainmenu",
                PageKind.Hud => "hud",
                PageKind.Contents => "contents",
                PageKind.Popup => "popup",
                PageKind.HudPopup => "hud_popup",
                PageKind.ReadPage => "read_page",
                PageKind.Page3D => "scene3d",
                PageKind.Video => "video",
                _ => "scene2d",
            },
            ["filter"] = page.Readers switch
            {
                Readers.ReadToMe => "READ_TO_ME",
                Readers.ReadMyself => "READ_MYSELF",
                Readers.RateBefore => "RATE_BEFORE",
                Readers.RateAfter => "RATE_AFTER",
                _ => "ALL",
            },
            ["transition"] = page.Transition switch
            {
                Transition.Fade => "fade",
                Transition.Curl => "screen_flip",
                _ => "default",
            },
        };
        if (page.WorldPlace != default)
            scene["position"] = page.WorldPlace;
        if (page.Languages.Length > 0)
            scene["locales"] = page.Languages.ToList<object?>();
        if (page.Thumbnail != null)
            scene["has_thumbnail"] = true;
        // Keys of the spread replace those of the record, and both replace the ones set above;
        // nodes and actions come later and so win over them.
        foreach (var (key, value) in page.Record.Concat(spread?.Write() ?? []))
            scene[key] = value;
        scene["nodes"] = nodes.Write();
        scene["actions"] = Write(page.Cues);
        return (Table)Finish(scene)!;
    }

    private static IEnumerable<Shape> Shapes(Thing thing)
    {
        // A shape left out here gets no place in the textures, and looking it up there throws,
        // unless it names a texture of its own. Particles without a shape end in the empty case.
        IEnumerable<Shape> own = thing.Look switch
        {
            PictureLook picture => picture.Shape.All,
            TextLook text => text.Text.All.Select(set => set.Shape),
            GlowLook glow => [glow.Shape],
            ParticlesLook { Shape: { } shape } => [shape],
            PagesLook pages => [pages.Frame],
            FramesLook frames => frames.Frames,
            ScrollLook scroll => scroll.Picture.All,
            ScrollBarLook bar => [bar.Shape],
            ButtonLook button => [.. button.Normal.All, .. button.Active?.All ?? []],
            _ => [],
        };
        return own.Concat(thing.Children.SelectMany(Shapes));
    }

    private static List<object?> Write(IEnumerable<Cue> cues) => [.. cues.Select(Write)];

    private static Table Write(Cue cue)
    {
        var action = new Table { ["id"] = cue.Id, ["type"] = cue.Kind };
        if (cue.Begins)
            action["autostart"] = true;
        foreach (var (key, value) in cue.Settings)
            action[key] = value;
        // The lambda returns object? to make this a List<object?>, the only kind of list that
        // Finish enters; in a List<Table> no reference would be resolved.
        if (cue.Relations.Count > 0)
            action["relations"] = cue.Relations.Select(object? (relation) => new Table
            {
                ["action"] = relation.Order.Cue.Id,
                ["in"] = relation.Order.Entry,
                ["out"] = relation.Exit,
            }).ToList();
        if (cue.Inner.Count > 0)
            action["actions"] = Write(cue.Inner);
        return action;
    }

    /// <summary>Puts in what was not known before.</summary>
    private object? Finish(object? value)
    {
        // Tables and lists are copied, at any depth, not changed in place. What a Reference
        // resolves to goes in as it is and isn't searched again.
        switch (value)
        {
            case Reference reference:
                return reference.Resolve(page);
            case List<object?> list:
                return list.ConvertAll(Finish);
            case Table table:
                var finished = new Table(table.Count);
                foreach (var (key, entry) in table)
                    finished[key] = Finish(entry);
                return finished;
            default:
                return value;
        }
    }
}
