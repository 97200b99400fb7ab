/*
 * Builds an isle with a sleeping cat and a vane shaped like a fish. A wide trigger on the place
 * and the CatSleep component beside it deal with the plane, and CatSleep gets the cat's eyes and
 * animator for this. The states go from "Wakes" to "bats" by themselves, and "Sleeps" brings back
 * the clip with which the cat began. The clips are cut to fit: each pose at the end of waking is
 * the one from which batting starts.
 */
using Playhouse.Gameplay;
using Playhouse.Games.Vehicles;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>A cat that sleeps in the sky and dreams of fish. For a plane it wakes, stretches and bats at it.</summary>
internal static class SleepingCat
{
    private const float Ground = -2.6f;
    /// <summary>
    /// The name of the picture above the cat, by which the clips find it. Make has to add it to the
    /// cat under this name.
    /// </summary>
    private const string Dream = "Dream";

    /// <summary>
    /// One breath takes half of the 5 seconds, and the body, the tail and the dream move with the
    /// same count of swings. Only the ear twitches once, at 3.4 s.
    /// </summary>
    private static readonly Clip _sleeps = new("sleeps", 5,
        Show("lids", (0, "closed")), Show("mouth", (0, "sleep")), Switch("paw", (0, false)),
        Turn("tail", ToAndFro(5, 2, 0, -8)),
        Stretch(Whole, ToAndFro(5, 2, 1, 1.035f)),
        Scale(Dream, ToAndFro(5, 2, 0.9f, 1.05f)),
        Turn(Dream, ToAndFro(5, 1, -4, 4)),
        Turn("ear-left", (0, 0), (3.4f, 0), (3.5f, 12), (3.6f, -4), (3.8f, 0)))
    { Loops = true, StaggersStart = true };

    /// <summary>
    /// Ends with the head lifted by 0.25, the paw at -50 degrees and 1.3 in size, and the dream at
    /// 0. "bats" begins with these values, so whoever changes one clip has to change the other, or
    /// the cat jumps between them.
    /// </summary>
    private static readonly Clip _wakes = new("wakes", 0.7f,
        Call(0, static () => Content.Sound("planes/cat-yawns").PlayOnce()),
        Show("lids", (0, "open")), Show("mouth", (0, "yawn")), Switch("paw", (0, true)),
        Scale(Dream, (0, 1), (0.15f, 0)),
        Lift("head", (0, 0), (0.3f, 0.3f), (0.7f, 0.25f)),
        Scale("paw", (0, 0.4f), (0.35f, 1.3f)), Turn("paw", (0, 0), (0.35f, -30), (0.7f, -50)),
        Stretch(Whole, (0, 1), (0.15f, 0.92f), (0.4f, 1.14f), (0.7f, 1)));

    /// <summary>It bats at the plane, or at what that trails.</summary>
    private static readonly Clip _bats = new("bats", 1.6f,
        Show("lids", (0, "open")), Show("mouth", (0, "sleep")), Switch("paw", (0, true)),
        Scale(Dream, (0, 0)),
        Lift("head", (0, 0.25f), (0.2f, 0.32f), (0.5f, 0.25f)), Turn("head", ToAndFro(1.6f, 2, -6, 5)),
        Scale("paw", (0, 1.3f)), Turn("paw", (0, -50), (0.14f, 8), (0.32f, -50), (0.46f, 12), (0.7f, -50), (0.95f, 8), (1.2f, -50)),
        Turn("tail", ToAndFro(1.6f, 3, 0, -8)),
        Turn("ear-left", ToAndFro(1.6f, 2, -6, 10)), Turn("ear-right", ToAndFro(1.6f, 2, 6, -10)),
        Stretch(Whole, ToAndFro(1.6f, 2, 1, 1.04f)))
    { Loops = true };

    /// <summary>
    /// "bats" loops without a transition, so the cat goes on until it is set to "Sleeps". In
    /// "greets" the nulls at 1.6 s release lids and mouth, and the face of the running state shows
    /// again.
    /// </summary>
    private static readonly Flyer _cat = new("sleeping-cat", "cat-yawns", Scale: 0.95f)
    {
        Flight = _sleeps,
        // It starts, and yawns.
        Greets = new Clip("greets", 1.8f,
            Show("lids", (0, "open"), (0.45f, "closed"), (1.6f, null)), Show("mouth", (0, "yawn"), (1.6f, null)),
            Lift(Middle, (0, 0), (0.12f, 0.45f), (0.3f, 0), (0.4f, 0.1f), (0.5f, 0)),
            Turn("head", (0, 0), (0.6f, 8), (1.3f, 8), (1.7f, 0)),
            Turn("ear-left", (0, 0), (0.1f, 16), (0.5f, 0)), Turn("ear-right", (0, 0), (0.1f, -16), (0.5f, 0))),
        Ways = [new("Wakes", _wakes) { Transitions = [new("bats")] }, new("bats", _bats), new("Sleeps", _sleeps)],
    };

    /// <summary>
    /// 2.4 + 2.6 = 5, down to the isle's lowest tip.
    /// </summary>
    public static Encounter Friend => new("meet-cat", Make) { RoomBelow = Isle.Depth - Ground };

    private static SceneObject Make()
    {
        var cat = _cat.MakeFigure();
        // A child of the cat, so that the cat's own animator can scale and turn it.
        cat.Add(Dream, at: (2, 2.3f), new SpriteRenderer { Sprite = Content.Art("sleep-zzz") });
        // The trigger is on the place and not on the cat, with a radius of 9, so that the plane is
        // noticed well before it reaches the cat.
        var place = new SceneObject("Cat's place",
            new SortingGroup { Order = SkyThing.Behind }, new CircleCollider { Radius = 9, IsTrigger = true },
            new CatSleep
            {
                _eyes = cat.WatchPilot(reach: 0.06f),
                _animator = cat.Get<Animator>()!,
                _heroAnimationReaction = new HeroAnimationToObject(HeroAnimationType.Happy),
            })
        { Layer = Layers.SkyLife };
        place.Add(Isle.Make(), at: (0, Ground));
        place.Add(MakeVane(), at: (-2.5f, Ground));
        place.Add(cat, at: (0, Ground));
        return place;
    }

    /// <summary>The cat's favorite fish points wherever the plane flies.</summary>
    private static SceneObject MakeVane()
    {
        // Only the part "fish" turns with the plane. The rest of the vane stands still.
        var vane = Content.Figure("fish-vane", scale: 0.85f);
        vane.Get<Figure>()!.Part("fish").Add(new RotateToPlanesDirection());
        vane.Add(new CornerTouchFilter());
        vane.Add(new TouchReaction { _sound = Content.Sound("boing") });
        return vane;
    }
}
