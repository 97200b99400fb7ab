using Playhouse.Gameplay;

namespace Playhouse.Games.AnimalMixing;

/// <summary>What several games are built from.</summary>
internal static class Props
{
    private static readonly AnimatorMachine _hand = new()
    {
        Parameters = [Parameter.Trigger("down"), Parameter.Trigger("up"), Parameter.Trigger("press")],
        States =
        [
            new("up", new Clip("up", 0.2f, Clip.Show("hand", (0, "up")))),
            new("down", new Clip("down", 0.2f, Clip.Show("hand", (0, "down")), Clip.Scale("hand*", (0, 0.88f)))),
            new("press", new Clip("press", 1,
                Clip.Show("hand", (0, "up"), (0.35f, "down"), (0.7f, "up")),
                Clip.Scale("hand*", (0, 1.05f), (0.4f, 0.86f), (0.6f, 0.86f), (1, 1.05f)))
            { Loops = true }),
        ],
        FromAny = [new("down", "down"), new("up", "up"), new("press", "press")],
    };

    /// <summary>A drawing that fills the picture, behind everything. Its parts can be made to answer with <see cref="Ticklish"/>.</summary>
    public static Figure AddBackdrop(this SceneObject root, string drawing)
    {
        var backdrop = root.Add(Content.Figure(drawing));
        backdrop.Add(new SortingGroup { Order = Orders.Backdrop });
        return backdrop.Get<Figure>()!;
    }

    /// <summary>Lets a piece of scenery answer a touch, and move by itself now and then if it has a pastime.</summary>
    public static SceneObject Ticklish(this SceneObject thing, Clip movement, string sound, Clip? pastime = null)
    {
        var bounds = thing.GetAllBelow<SpriteRenderer>().Select(picture => picture.WorldBounds).Aggregate((all, next) => all.With(next));
        var (from, to) = (thing.Transform.ToLocal(bounds.Min), thing.Transform.ToLocal(bounds.Max));
        thing.Add(new BoxCollider { Offset = (from + to) / 2, Size = (MathF.Abs(to.X - from.X), MathF.Abs(to.Y - from.Y)) });
        thing.Add(new Tickles { _movement = movement, _sound = Content.Sound(sound), _pastime = pastime });
        return thing;
    }

    /// <param name="clouds">Each with its place in the world.</param>
    public static MoveCloud AddClouds(this SceneObject root, params (string Drawing, float X, float Y)[] clouds)
    {
        var sky = root.Add("Clouds", at: (-MoveCloud.Edge, 0), new SortingGroup { Order = Orders.Clouds });
        return sky.Add(new MoveCloud
        {
            clouds = [.. clouds.Select(cloud => sky.Add(Content.Figure(cloud.Drawing), at: (cloud.X + MoveCloud.Edge, cloud.Y)).Transform)],
        });
    }

    /// <summary>A source for a tune, which the narrator turns down while it speaks.</summary>
    public static SoundSource AddMusic(this SceneObject parent, string name, string? tune = null) =>
        parent.Add(name).Add(new SoundSource { Clip = tune == null ? null : Content.Sound(tune), Loops = true, Group = Narrator.Music });

    /// <summary>A source with its one clip.</summary>
    public static SoundSource AddSound(this SceneObject parent, string clip) => parent.Add(new SoundSource { Clip = Content.Sound(clip) });

    /// <summary>A drop zone, named as the things that belong there call it.</summary>
    public static Collider AddZone(this SceneObject parent, string dropName, Rect area, bool isOn = true) =>
        parent.Add(dropName, at: area.Center).Add(new BoxCollider { Size = area.Size, Enabled = isOn });

    /// <summary>The empty place of a thing, in its shape.</summary>
    public static SceneObject Shadow(string drawing, Color tint) =>
        new($"{drawing}-shadow", new SpriteRenderer { Sprite = Content.Art($"{drawing}-shadow"), Color = tint, Order = Orders.Shadows });

    /// <summary>The pointing hand, unseen at first, with its fingertip at its origin. Its triggers are "down", "up" and "press".</summary>
    public static Figure AddHand(this SceneObject parent)
    {
        var hand = parent.Add(Content.Figure("hand", scale: 1.25f));
        hand.Add(new SortingGroup { Order = Orders.Hand });
        hand.Add(new Animator(_hand));
        var figure = hand.Get<Figure>()!;
        figure.Alpha = 0;
        return figure;
    }

    /// <summary>
    /// A thing to drag. Its root is left to the drag's tweens, its child to the answer to a touch, and the picture below that
    /// to its own animator.
    /// </summary>
    /// <param name="reach">How far from its middle a finger takes hold of it, before any scale.</param>
    /// <param name="landingEffect">The pool whose effect greets it at its place.</param>
    public static T AddDraggable<T>(
        this SceneObject parent, string name, Vector2 at, T drag, SceneObject picture, float reach, int order = 0, string? landingEffect = Bursts.Paste)
        where T : DragObject
    {
        var thing = parent.Add(name, at, new SortingGroup { Order = order }, new CircleCollider { Radius = reach }, new SoundSource(), drag);
        var squeezed = thing.Add("Squeezed", picture).Transform;
        thing.Add(new DragFeedback { _squeezed = squeezed, _touchSound = Content.Sound("pick-up"), _landingEffect = landingEffect });
        return drag;
    }

    /// <summary>Has the narrator praise and comfort for all that can be dragged below the root by now, and makes the stars for their landings.</summary>
    public static void AddCheers(this SceneObject root)
    {
        var narrator = root.Get<Narrator>()!;
        foreach (var thing in root.GetAllBelow<DragObject>(Search.All))
        {
            thing.Pasted.Add(narrator.NoteRight);
            thing.Missed.Add(narrator.NoteMiss);
        }
        root.Add("Effects", new PoolObject { pools = [new(Bursts.Paste, new Template("Stars", Bursts.Stars), sizeCount: 4)] });
    }

    /// <summary>The hand, for all that can be dragged below the root by now.</summary>
    public static void AddHints(this SceneObject root) =>
        root.Add("Hints", new DragHints { _hand = root.AddDraggingHand(), _things = [.. root.GetAllBelow<DragObject>(Search.All)] });

    public static TutorialDrag AddDraggingHand(this SceneObject parent)
    {
        var hand = parent.AddHand();
        return hand.SceneObject.Add(
            new TutorialDrag { finger = hand.Transform, fingerSprite = hand, fingerAnimator = hand.Get<Animator>()!, beginOffset = (0.8f, -1) });
    }
}
