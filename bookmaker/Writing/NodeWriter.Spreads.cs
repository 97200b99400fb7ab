namespace Bookmaker;

// Pages of a book that lies on a table.
internal sealed partial class NodeWriter
{
    /// <summary>How high swarms fly, in units of the world: above the highest bend of the open pages.</summary>
    private const float SwarmHeight = 4;

    private List<object?> WriteSpread(SpreadWriter spread) =>
        page.IsPrinted ? [BookCamera(), .. page.Things.Select(thing => Print(thing, spread)).OfType<Table>()] : [BookCamera(), Space()];

    /// <summary>The book has one camera for all of its pages, which begins with the reader's view.</summary>
    private Table BookCamera()
    {
        var camera = new Table
        {
            ["projection"] = "perspective",
            ["zoom"] = 1f,
            ["orientation"] = "landscape",
            ["background"] = (Color32)Color.Parse(page.Background),
        };
        var node = Node(page.CameraId, "Camera", ReadersView.Eye, new Table { ["camera"] = camera }, []);
        node["rotation"] = new Vector3(-ReadersView.Pitch, 0, 0);
        return node;
    }

    /// <summary>Enlarges a stand-up page, so that its drawings are as large on the screen as those of other pages.</summary>
    private Table Space()
    {
        var things = page.Standing.Select(object? (thing) => Write(thing, Style.OfPage)).ToList();
        var space = Node(page.SpaceId, "Space", default, [], things);
        space["scale"] = Vector3.One * page.WorldScale;
        return space;
    }

    /// <summary>Of what is printed, only what is heard or touched becomes a node.</summary>
    private Table? Print(Thing thing, SpreadWriter spread)
    {
        if (thing.HasVoice)
            return Node(thing.PlaceId, thing.Name, default, thing.Extras, []);
        if (thing.Look is ParticlesLook)
            return Fly(thing);
        if (!thing.IsFeltOnPaper)
            return null;
        var does = thing.Look is ButtonLook button ? button.Does : Does.Nothing;
        var (corner, size) = spread.PlaceOf(thing);
        var node = Node(thing.PlaceId, thing.Name, corner, new Table { ["button"] = does.Settings }, []);
        node["scale"] = new Vector3(size.X, size.Y, 1);
        return node;
    }

    /// <summary>A swarm flies above the paper, in a plane that lies like it.</summary>
    private Table Fly(Thing swarm)
    {
        var (kind, look) = looks.Write(swarm.Look!, Style.OfPage);
        var place = ReadersView.BookPlace + new Vector3(swarm.At.X, 0, swarm.At.Y) * (100 * SpreadWriter.PixelSize);
        place = (place.X + PaperSurface.SpineAt(ShareRead()), SwarmHeight, place.Z);
        var node = Node(swarm.PlaceId, swarm.Name, place, new Table { [kind] = look }, []);
        node["rotation"] = new Vector3(-90, 0, 0);
        node["scale"] = Vector3.One * page.WorldScale;
        return node;
    }

    /// <summary>The share of the pages that lies on the left: half of them around those on which figures stand.</summary>
    private float ShareRead()
    {
        var pages = page.Book.AllPages.Where(other => other.IsSpread).ToList();
        var first = pages.FindIndex(other => other.Kind == PageKind.Page3D);
        var end = pages.FindLastIndex(other => other.Kind == PageKind.Page3D) + 1;
        var place = pages.IndexOf(page);
        return place >= end ? 0.5f + 0.5f * (place - end + 1) / (pages.Count - end) : 0.5f * place / first;
    }

    /// <summary>A figure whose parts are all that it shows folds up as one, and so does the banner.</summary>
    private void AddFold(Thing thing, Table components)
    {
        var folds = thing.Look is null && (thing.Figure is { Part: 0 } || thing.Lean != 0);
        if (page.Kind == PageKind.Page3D && folds && !components.ContainsKey("mesh"))
            components["mesh"] = new Table();
    }
}
