/*
 * Builds a sleeping cat on an isle, next to a vane that turns with the plane. A wide trigger
 * circle lies around the whole place, and the CatSleep on it holds the cat's animator and eyes;
 * the figure has one way to wake and one to sleep. Clips and children work together by names: the
 * picture of the dream is a child of the cat called Dream, which the clips scale.
 */
using Playhouse.Gameplay;
using Playhouse.Games.Vehicles;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>A cat that sleeps in the sky and dreams of fish. For a plane it opens its eyes, and yawns.</summary>
internal static class SleepingCat
{
    /// <summary>
    /// Height of the isle, below the middle of the place; cat and vane stand on it too.
    /// </summary>
    private const float Ground = -2.6f;
    private const string Dream = "Dream";

    private static readonly Clip _sleeps = new("sleeps", 5,
        Show("lids", (0, "closed")), Show("mouth", (0, "sleep")),
        Turn("tail", ToAndFro(5, 2, 0, -8)),
        Stretch(Whole, ToAndFro(5, 2, 1, 1.035f)),
        Scale(Dream, ToAndFro(5, 2, 0.9f, 1.05f)),
        Turn(Dream, ToAndFro(5, 1, -4, 4)),
        Turn("ear-left", (0, 0), (3.4f, 0), (3.5f, 12), (3.6f, -4), (3.8f, 0)))
    { Loops = true, Spreads = true };

    /// <summary>
    /// Size zero hides the dream while the cat is awake; the sleeping clip brings it back, as it
    /// scales the same part to between 0.9 and 1.05.
    /// </summary>
    private static readonly Clip _watches = new("watches", 3,
        Show("lids", (0, "open")), Show("mouth", (0, "sleep")),
        Lift("head", (0, 0.25f)),
        Scale(Dream, (0, 0)),
        Turn("tail", ToAndFro(3, 4, 0, -8)),
        Turn("ear-left", ToAndFro(3, 3, -6, 10)),
        Turn("ear-right", ToAndFro(3, 3, 6, -10)),
        Scale("eye-*", Blinks.At(2)))
    { Loops = true };

    private static readonly Flyer _cat = new("sleeping-cat", "cat-yawns", Scale: 0.95f)
    {
        Flight = _sleeps,
        Greets = new Clip("greets", 1.6f,
            Show("lids", (0, "closed"), (1.4f, null)), Show("mouth", (0, "yawn"), (1.4f, null)),
            Turn("head", (0, 0), (0.4f, 8), (1.1f, 8), (1.5f, 0)),
            Lift("head", (0, 0), (0.4f, 0.25f), (1.1f, 0.25f), (1.5f, 0)),
            Stretch(Whole, (0, 1), (0.4f, 1.08f), (1, 1.08f), (1.5f, 1))),
        Ways = [new("Wakes", _watches), new("Sleeps", _sleeps)],
    };

    /// <summary>
    /// Ground is negative, so taking it away adds: the room below is the isle's depth plus 2.6.
    /// </summary>
    public static Encounter Friend => new("meet-cat", Make) { RoomBelow = Isle.Depth - Ground };

    private static SceneObject Make()
    {
        var cat = _cat.MakeFigure();
        cat.Add(new GreetsPlane());
        cat.Add(Dream, at: (2, 2.3f), new SpriteRenderer { Sprite = Content.Art("sleep-zzz") });
        var place = new SceneObject("Cat's place",
            new SortingGroup { Order = SkyThing.Behind }, new CircleCollider { Radius = 4.8f, IsTrigger = true },
            new CatSleep
            {
                _eyes = cat.Stares(reach: 0.06f),
                _animator = cat.Get<Animator>()!,
                _heroAnimationReaction = new HeroAnimationToObject(HeroAnimationType.Happy),
            })
        { Layer = Layers.SkyLife };
        place.Add(Isle.Make(), at: (0, Ground));
        place.Add(MakeVane(), at: (-2.5f, Ground));
        place.Add(cat, at: (0, Ground));
        return place;
    }

    /// <summary>The cat's favourite fish points wherever the plane flies.</summary>
    private static SceneObject MakeVane()
    {
        var vane = Content.Figure("fish-vane", scale: 0.85f);
        // Turns the fish alone, so that the rest of the vane stands still.
        vane.Get<Figure>()!.Part("fish").Add(new RotateToPlanesDirection());
        vane.Add(new YieldsCorner());
        vane.Add(new Tickles { _sound = Content.Sound("boing") });
        return vane;
    }
}
