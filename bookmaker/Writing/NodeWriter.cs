/*
 * Turns the tree of a page's things into nested tables, the camera first, or hands over to
 * WriteSpread when there is a SpreadWriter. For each thing the private Write does the children
 * first, with the style passed down, then the components, and wraps the result in nodes for the
 * joints. IdAssigner must have run before, since BodyId and PlaceId decide whether a thing is
 * split into a place and a body.
 */
namespace Bookmaker;

/// <summary>Writes the things of a page as its nodes.</summary>
internal sealed partial class NodeWriter(Page page, LookWriter looks, SpreadWriter? spread = null)
{
    /// <summary>
    /// The screen is skipped here because Camera writes it inside its own node.
    /// </summary>
    public List<object?> Write() =>
        spread != null ? WriteSpread(spread)
            : [Camera(), .. page.Things.Where(thing => thing != page.Screen).Select(thing => Write(thing, Style.OfPage))];

    private Table Camera()
    {
        var camera = new Table { ["projection"] = "orthographic", ["zoom"] = 1f, ["orientation"] = "landscape" };
        if (page.Kind is not (PageKind.Hud or PageKind.HudPopup))
            camera["background"] = (Color32)Color.Parse(page.Background);
        return Node(page.CameraId, "Camera", new Vector3(0, 0, Page.CameraDepth), new Table { ["camera"] = camera },
            page.Screen is null ? [] : [Write(page.Screen, Style.OfPage)]);
    }

    private Table Write(Thing thing, Style around)
    {
        var style = around.With(thing);
        var children = thing.Children.Select(object? (child) => Write(child, style)).ToList();
        var components = new Table();
        var (kind, look) = thing.Look is null ? ("", null) : looks.Write(thing.Look, style);

        if (thing.Feels != null)
        {
            components["mesh"] = LookWriter.Feel(TouchMesh.Of(thing, style.Scale));
            // The touch mesh already holds the key "mesh", so the look moves to a node of its own,
            // before the other children.
            if (look != null)
                children.Insert(0, Layered(Node(thing.ShownId, thing.Name + "~1", default, new Table { [kind] = look }, []), style));
        }
        else if (look != null)
        {
            components[kind] = look;
        }
        // Unsplit, the place and the body share one table of components; split, the place keeps
        // just the anchor and the mesh for holding.
        var isSplit = thing.BodyId != thing.PlaceId;
        // An anchor counts from where the thing stands.
        var ofPlace = isSplit ? new Table() : components;
        if (thing.Hold != null)
            ofPlace["mesh"] = LookWriter.Feel(thing.Feels != null ? TouchMesh.Of(thing, style.Scale) : TouchMesh.Around(thing));
        foreach (var (extra, keys) in thing.Extras)
            (extra is "anchor" ? ofPlace : components)[extra] = keys;

        var at = new Vector3(thing.At.X, thing.At.Y, thing.Depth) * Page.Unit;
        // The screen is a child of the camera, so this undoes the camera's depth and brings it
        // back to 0.
        if (thing == page.Screen && !page.IsSpread)
            at.Z = -Page.CameraDepth;
        AddFold(thing, components);
        var place = isSplit
            ? Node(thing.PlaceId, thing.Name + "-place", at, ofPlace, [Body(thing, components, children, style)])
            : Layered(Node(thing.PlaceId, thing.Name, at, components, children), style);
        // The first joint lies closest: [a, b] gives b around a around the thing.
        return thing.Outer.Aggregate(Placed(place, thing), (inner, joint) => Node(joint.Id, thing.Name + "-shift", default, [], [inner]));
    }

    /// <summary>The node that holds a thing's components and children, with the joints around it.</summary>
    private static Table Body(Thing thing, Table components, List<object?> children, Style style)
    {
        var body = Layered(Node(thing.BodyId, thing.Name, default, components, children), style);
        if (thing.Swing != 0)
            body["rotation"] = new Vector3(0, 0, thing.Swing);
        // Unless the thing idles, its last inner joint shares the body's number and is the body
        // itself, so it gets no further node: [a, b] gives a around b.
        return thing.Inner.Where(joint => joint.Id != thing.BodyId)
            .Aggregate(body, (inner, joint) => Node(joint.Id, thing.Name + "-turn", default, [], [inner]));
    }

    private static Table Node(int id, string name, Vector3 position, Table components, List<object?> children)
    {
        var node = new Table { ["id"] = id, ["name"] = name };
        // A node at the origin gets no position, and empty components or children get no key.
        if (position != default)
            node["position"] = position;
        if (components.Count > 0)
            node["components"] = components;
        if (children.Count > 0)
            node["nodes"] = children;
        return node;
    }

    private static Table Placed(Table node, Thing thing)
    {
        // The negative width and the half turn cancel out in x, so the thing is turned in depth
        // without being mirrored.
        var size = thing.FacesItsWay ? new Vector2(-thing.Size.X, thing.Size.Y) : thing.Size;
        if (size != Vector2.One)
            node["scale"] = new Vector3(size.X, size.Y, 1);
        if (thing.Degrees != 0 || thing.FacesItsWay || thing.Lean != 0)
            node["rotation"] = new Vector3(-thing.Lean, thing.FacesItsWay ? 180 : 0, thing.Degrees);
        if (thing.IsHidden)
            node["visible"] = false;
        // Written last, so these replace keys of the same name set before.
        foreach (var (key, value) in thing.Keys)
            node[(string)key] = value;
        return node;
    }

    private static Table Layered(Table node, Style style)
    {
        if (style.Layer != 0)
            node["render_order"] = style.Layer;
        return node;
    }
}
