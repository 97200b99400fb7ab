using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.AnimalMixing;

/// <summary>Adds objects that several of the animal games have, such as clouds, drop zones and things to drag.</summary>
internal static class Props
{
    /// <summary>The pool of the stars that greet a thing at its place.</summary>
    public const string Paste = "paste";

    /// <param name="clouds">The clouds, each with its place in the world.</param>
    public static MoveCloud AddClouds(this SceneObject root, params (string Drawing, float X, float Y)[] clouds)
    {
        var sky = root.Add("Clouds", at: (-MoveCloud.Edge, 0), new SortingGroup { Order = SortingOrders.Clouds });
        return sky.Add(new MoveCloud
        {
            clouds = [.. clouds.Select(cloud => sky.Add(Content.Figure(cloud.Drawing), at: (cloud.X + MoveCloud.Edge, cloud.Y)).Transform)],
        });
    }

    /// <summary>Adds a drop zone, named as the things that belong there call it.</summary>
    public static Collider AddZone(this SceneObject parent, string dropName, Rect area, bool isOn = true) =>
        parent.Add(dropName, at: area.Center).Add(new BoxCollider { Size = area.Size, Enabled = isOn });

    /// <summary>Makes the empty place of a thing, in its shape.</summary>
    public static SceneObject Shadow(string drawing, Color tint) =>
        new($"{drawing}-shadow",
            new SpriteRenderer { Sprite = Content.Art($"{drawing}-shadow"), Color = tint, Order = SortingOrders.Shadows });

    /// <summary>
    /// A thing to drag. Its root is left to the drag's tweens, its child to the answer to a touch, and the picture below that
    /// to its own animator.
    /// </summary>
    /// <param name="reach">How far from its middle a finger takes hold of it, before any scale.</param>
    /// <param name="landingEffect">The pool whose effect greets it at its place.</param>
    public static T AddDraggable<T>(
        this SceneObject parent, string name, Vector2 at, T drag, SceneObject picture, float reach, int order = 0,
        string? landingEffect = Paste)
        where T : DragToZone
    {
        var thing = parent.Add(name, at,
            new SortingGroup { Order = order }, new CircleCollider { Radius = reach }, new SoundSource(), drag);
        var squeezed = thing.Add("Squeezed", picture).Transform;
        thing.Add(new DragFeedback { _squeezed = squeezed, _touchSound = Content.Sound("pick-up"), _landingEffect = landingEffect });
        return drag;
    }

    /// <summary>
    /// Has the narrator praise and comfort for all that can be dragged below the root by now, and makes the stars for their landings.
    /// </summary>
    public static void AddCheers(this SceneObject root)
    {
        var narrator = root.Get<Narrator>()!;
        foreach (var thing in root.GetAllBelow<DragToZone>(Search.All))
        {
            thing.Pasted.Add(narrator.ReportSuccess);
            thing.Missed.Add(narrator.ReportMiss);
        }
        root.Add("Effects", new PoolObject { pools = [new(Paste, new Template("Stars", Bursts.Stars), sizeCount: 4)] });
    }

    /// <summary>Adds the hand that shows how to drag, for all things that are below the root by now.</summary>
    public static void AddHints(this SceneObject root) =>
        root.Add("Hints", new DragToZoneHints
        {
            _hand = root.AddDraggingHand(),
            _things = [.. root.GetAllBelow<DragToZone>(Search.All)],
        });

    public static TutorialDrag AddDraggingHand(this SceneObject parent)
    {
        var hand = parent.AddHand();
        return hand.SceneObject.Add(new TutorialDrag { finger = hand, beginOffset = (0.8f, -1) });
    }
}
