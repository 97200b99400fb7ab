/*
 * Makes the presents that are carried to the pilot. MakeEmpty builds the bare carrier with
 * colliders, gestures, animator and hidden wings; Make adds the shine and a hidden stock of things
 * for PresentRandomTemplate. A touch goes to TouchDown of PresentContent and its release to
 * GivePresent; its OnMoveToHero event starts the sound, sets the crumb color and, for a full
 * present, puts out the shine. The clips find Contents and Shine by name, so the children have to
 * bear those names.
 */
using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>What parcels have in them for the pilot.</summary>
internal static class PilotPresents
{
    /// <summary>The folder with the drawings of presents, gifts and party balloons.</summary>
    public const string Folder = "planes/surprises";

    /// <summary>Seconds until a present goes to the pilot by itself.</summary>
    public const float AutoGiveDelay = 4;

    /// <summary>The child of a present that moves.</summary>
    public const string Contents = "Contents";
    private const string Shine = "Shine";
    private const float TouchRadius = 1.2f;

    /// <summary>The sorting order, before all that flies by.</summary>
    private const int Order = 50;

    /// <summary>The things, each with the color of its crumbs. What has none can't be eaten.</summary>
    private static readonly (string Drawing, string? Crumbs)[] _contents =
    [
        ("present-cake", "#8a5a44"), ("present-melon", "#ff7f7f"), ("present-pretzel", "#d08a4a"), ("present-cheese", "#ffd34e"),
        ("present-boot", null), ("present-duck", null),
    ];

    /// <summary>
    /// Waits holds both parts at size zero until Appear is set. Appears pops the contents up past
    /// full size and lets the shine grow after 0.3 seconds. Then Shows loops, and as the shine
    /// turns evenly through 360 degrees, no jump is seen where the loop begins again.
    /// </summary>
    private static readonly AnimatorMachine _machine = new()
    {
        Parameters = [Parameter.Trigger("Appear")],
        States =
        [
            new("Waits", new Clip("waits", 1, Scale(Contents, (0, 0)), Scale(Shine, (0, 0)))),
            new("Appears", new Clip("appears", 0.6f,
                Scale(Contents, (0, 0.3f), (0.25f, 1.3f), (0.4f, 0.9f), (0.5f, 1.05f), (0.6f, 1)),
                Scale(Shine, (0, 0), (0.3f, 0), (0.6f, 1))))
            {
                Transitions = [new("Shows")],
            },
            new("Shows", new Clip("shows", 8,
                Turn(Contents, ToAndFro(8, 6, -6, 6)),
                Scale(Contents, ToAndFro(8, 8, 1, 1.08f)),
                Turn(Shine, Key.Linear(0, 0), Key.Linear(8, 360))) { Loops = true }),
        ],
        FromAny = [new("Appears", "Appear")],
    };

    /// <summary>
    /// The left wing is mirrored, so its angles have the opposite sign: 25 to -40 on one side is
    /// -25 to 40 on the other.
    /// </summary>
    private static readonly Clip _flaps = new("flaps", 0.3f,
        Turn("Wing 1", ToAndFro(0.3f, 1, 25, -40)), Turn("Wing -1", ToAndFro(0.3f, 1, -25, 40)))
    { Loops = true };

    /// <param name="laugh">Of the wrapping.</param>
    public static SceneObject Make(HeroObjectAnimation laugh)
    {
        var present = MakeEmpty();
        var shine = present.Add(Shine, new SpriteRenderer { Sprite = Content.Art("present-shine") });
        var contents = present.Add(Contents);
        foreach (var (drawing, crumbs) in _contents)
            contents.Add(MakeThing(drawing, crumbs));
        shine.Active = false;
        // Takes the children of Contents as they are now, so the loop that adds the things has to
        // come first.
        present.Add(new PresentRandomTemplate
        {
            _presentTemplates = [.. contents.Transform.Children.Select(static thing => thing.SceneObject)],
            _shine = shine,
            _laugh = laugh,
        });
        present.Get<PresentContent>()!.OnMoveToHero.Add(() => shine.Active = false);
        return present;
    }

    /// <summary>Makes all that a present needs to be carried to the pilot, without anything to be seen.</summary>
    public static SceneObject MakeEmpty()
    {
        var content = new PresentContent { _guaranteedGiveDelay = AutoGiveDelay };
        var present = new SceneObject("Present",
            new SortingGroup { SortingLayer = ConstantsPlanes.layerForegroundObjects, Order = Order, SortsAtRoot = true },
            new CircleCollider { Radius = TouchRadius, IsTrigger = true },
            new PresentEdibility(), new DragGesture(), new Animator(_machine), new Passenger(), new CornerTouchFilter(), content,
            new RejectedItem(),
            new TouchGesture { Touched = new SceneEvent(content.TouchDown), Released = new SceneEvent(content.GivePresent) })
        { Layer = Layers.SkyToys };
        // A child with half the radius, 0.6 against 1.2, so a hero has to come closer to it than
        // to the present's own circle.
        present.Add("Smell", new CircleCollider { Radius = TouchRadius / 2, IsTrigger = true }, new SelectAHeroOnTouch())
            .Layer = Layers.SkyThings;
        content.OnMoveToHero.Add(() =>
        {
            Content.Sound("present-to-pilot").PlayOnce();
            // Things without crumbs, such as the boot, have no such part, and neither has a
            // present left empty: then there is nothing to color.
            present.GetBelow<SetHeroEatParticle>()?.SetHeroParticleColor();
        });
        var bounces = present.Get<RejectedItem>()!;
        bounces._wings = present.Add(MakeWings());
        bounces._bounced.Add(static () => Content.Sound("pilot-refuses").PlayOnce());
        return present;
    }

    private static SceneObject MakeWings()
    {
        var wings = new SceneObject("Wings", new ClipPlayer { First = _flaps }) { Active = false };
        // The side gives name, place and mirroring at once: -1 makes "Wing -1" at x = -0.5 with a
        // width of -1.3. The names have to match those in the flapping clip.
        foreach (var side in (int[])[-1, 1])
            wings.Add($"Wing {side}", at: (side * 0.5f, 0.3f), new SpriteRenderer { Sprite = Content.Art("present-wing") })
                .Transform.Scale = (side * 1.3f, 1.3f, 1);
        return wings;
    }

    private static SceneObject MakeThing(string drawing, string? crumbs)
    {
        var thing = new SceneObject(drawing, new SpriteRenderer { Sprite = Content.Art(drawing) },
            new PresentEdibility { IsEdible = crumbs != null })
        { Active = false };
        if (crumbs != null)
            thing.Add(new SetHeroEatParticle { color = new Gradient((0, Color.Parse(crumbs)), (1, Color.Parse(crumbs))) });
        return thing;
    }
}
