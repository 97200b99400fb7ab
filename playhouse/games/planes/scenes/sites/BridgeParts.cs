/*
 * Puts together one draggable part from its drawing, with its body, sling, constraints and looks,
 * and places it inactive below the place where it belongs. The pieces refer to each other, so the
 * order in which they are made matters.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Planes;

/// <summary>Builds what hangs on a hook, and can be dragged to its place.</summary>
internal static class BridgeParts
{
    private static readonly string[] _fits = ["part-fits-a", "part-fits-b", "part-fits-c"];

    /// <param name="order">Of the part in its bridge.</param>
    public static BridgePart Add(BridgePartPlace place, string drawing, int order)
    {
        var picture = Content.Figure(drawing);
        var figure = picture.Get<Figure>()!;
        // From pixels to units: the sling and the collider are both measured by it.
        var size = figure.Data!.Size / Screen.PixelsPerUnit;
        // The work is split between two constraints: one only moves the part, the other only turns
        // it.
        var part = new BridgePart
        {
            _partTargetPlace = place,
            _alignDuration = 0.4f,
            _posConstraint = new Constraint { Turns = false },
            _rotConstraint = new Constraint { Moves = false },
            partRigidbody = new Body { Kind = BodyKind.Kinematic, GravityFactor = 2 },
        };
        // Comes after the part, since its events call the part's own methods.
        part._drag = new DragGesture { Began = new SceneEvent(part.OnDragStart), Ended = new SceneEvent(part.OnDragEnd) };
        part._rope = CraneHooks.MakeSling(size);
        // Shared with the visual, which can so change the sorting of the whole part.
        var group = new SortingGroup { Order = order };
        var visual = new BridgePartVisual
        {
            _part = part,
            _picture = picture.Transform,
            _group = group,
            _order = order,
            _falls = Content.Sound("part-falls"),
            _fits = Array.ConvertAll(_fits, Content.Sound),
        };
        picture.Add(new TouchReaction { _reaction = visual.Hop, _sound = Content.Sound("part-taken") });
        var thing = new SceneObject(drawing,
            group, part.partRigidbody, new BoxCollider { Size = size, IsTrigger = true }, part._posConstraint, part._rotConstraint,
            part, part._drag, visual,
            new ColoredPart { _primarySprites = SpritesOf("primary"), _secondarySprites = SpritesOf("secondary") },
            part._rope, picture)
        { Layer = Layers.SkyGames, Active = false };
        place.SceneObject.Add(thing);
        return part;

        SpriteRenderer[] SpritesOf(string name) => [.. figure.Part(name).GetAllBelow<SpriteRenderer>(Search.All)];
    }
}
