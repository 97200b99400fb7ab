/*
 * Builds toys that answer the plane with a clip, a sound and a laugh. Bear, whirligig, drum and
 * bells differ in data alone and share Make. Balloons, kite and paper plane can leave their place,
 * so each is put inside a parent of its own, with components that move it there. Each machine is
 * made once with ReactingToHits and shared by the toys of its kind.
 */
using Playhouse.Games.Garage;
using Playhouse.Games.Vehicles;
using static Playhouse.Games.Planes.SkyClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>What swings, rings and laughs when the plane comes into it.</summary>
internal static class Toys
{
    public static SpawnItem Balloons => new(new Template("Balloons", MakeBalloons), SpawnItemType.PHYSICS)
    {
        enablePhysics = true,
        backStateDelay = 1.6f,
        backStateTime = 1.2f,
    };

    public static SpawnItem Kite => new(new Template("Kite", MakeKite));

    /// <summary>
    /// Does not use Toy, because it sets its own movement and speed on the item; the object itself
    /// is made by the same Make.
    /// </summary>
    public static SpawnItem Bear => new(new Template("Bear", static () => Make("hot-air-bear", (3.4f, 5), BearMoves, "bear-ahoy")))
    {
        triggerName = Hit,
        move = true,
        speed = 1.5f,
    };

    public static SpawnItem Whirligig => Toy("whirligig", (2.6f, 4), WhirligigMoves, "whirligig");

    public static SpawnItem Drum => Toy("sky-drum", (2.8f, 3), DrumMoves, "sky-drum-a", "sky-drum-b", "sky-drum-c");

    public static SpawnItem Bells => Toy("sky-bell", (3, 3.8f), BellMoves, "sky-bell-a", "sky-bell-b", "sky-bell-c");

    public static SpawnItem PaperPlane => new(new Template("Paper plane", MakePaperPlane));

    /// <summary>
    /// The last number of Sways is a part of a full turn. The balloons are 0.2 apart, so a wave
    /// runs through the five: when balloon-1 is at 0 degrees, balloon-2 is at 4 × sin(72°), about
    /// 3.8.
    /// </summary>
    private static AnimatorMachine BalloonMoves { get; } = ReactingToHits(
        Rest(4, Bobs(4, 0.08f), Sways("balloon-1", 4, 4), Sways("balloon-2", 4, 4, 0.2f), Sways("balloon-3", 4, 3, 0.4f),
            Sways("balloon-4", 4, 4, 0.6f), Sways("balloon-5", 4, 4, 0.8f), Sways("basket", 4, 5, 0.3f), Blinks(1.3f)),
        new Clip("bumped", 1.2f, Shakes("balloon-1", 20), Shakes("balloon-2", -24, 0.05f), Shakes("balloon-3", 16, 0.1f),
            Shakes("balloon-4", -18, 0.03f), Shakes("balloon-5", 24, 0.08f), Shakes("basket", -30), Squeezes()));

    /// <summary>
    /// Two full turns, a little way back to -710, and then -720 again. That looks the same as 0, so
    /// the rest clip follows without a jump.
    /// </summary>
    private static AnimatorMachine KiteMoves { get; } = ReactingToHits(
        Rest(3, Bobs(3, 0.12f), Sways(Middle, 3, 6), Sways("tail", 1.5f, 12, 0.25f), Blinks(2, "eye-*")),
        new Clip("caught", 1.6f, Turn(Middle, (0, 0), (1, -720), (1.2f, -710), (1.4f, -720)), Shakes("tail", 40), Cheers(1.5f)));

    /// <summary>
    /// The arm waves three times and is back at 0 by 2.3 seconds, just before the clip ends at 2.4.
    /// </summary>
    private static AnimatorMachine BearMoves { get; } = ReactingToHits(
        Rest(5, Bobs(5, 0.12f), Sways("basket", 5, 3), Scale("balloon", (0, 1), (2.5f, 1.015f, 0.99f), (5, 1)), Blinks(3)),
        new Clip("ahoy", 2.4f, Shakes("basket", 12), Squeezes("balloon"), Cheers(2),
            Turn("arm", (0, 0), (0.25f, -42), (0.5f, -20), (0.75f, -46), (1, -20), (1.25f, -46), (1.9f, -38), (2.3f, 0))));

    /// <summary>
    /// Linear keys keep the wheel at one speed, and -360 looks like 0, so the loop has no seam. The
    /// hit clip ends at -2160, six full turns, for the same reason. An end that is no multiple of
    /// 360 would make the wheel jump.
    /// </summary>
    private static AnimatorMachine WhirligigMoves { get; } = ReactingToHits(
        Rest(4, Bobs(4, 0.08f), Turn("wheel", Key.Linear(0, 0), Key.Linear(4, -360)), Blinks(2.2f)),
        new Clip("whirls", 2.4f, Turn("wheel", (0, 0), (0.4f, -500), (2.4f, -2160)), Squeezes(), Cheers(2.2f)));

    /// <summary>
    /// The beats rise to 30, 24 and 18 degrees. The right stick plays them mirrored and 0.12
    /// seconds later, so it is at its highest at 0.24, when the left one strikes. Its last beat
    /// ends at 0.96, well within the clip.
    /// </summary>
    private static AnimatorMachine DrumMoves { get; } = ReactingToHits(
        Rest(3, Bobs(3, 0.08f), Sways("stick-left", 1.5f, 5), Sways("stick-right", 1.5f, 5, 0.5f), Blinks(1.8f)),
        new Clip("drums", 1.3f, Squeezes("skin"), Squeezes(), Cheers(1.2f),
            Turn("stick-left", Beats(30)),
            Turn("stick-right", Times(Beats(30), -1, later: 0.12f))));

    /// <summary>
    /// Each clapper starts 0.05 seconds after its bell and swings the other way, so the two meet.
    /// Shakes lasts one second, so the last clapper, begun at 0.21, is still at 1.21, before the
    /// clip ends at 1.4.
    /// </summary>
    private static AnimatorMachine BellMoves { get; } = ReactingToHits(
        Rest(4, Bobs(4, 0.06f), Sways("bell-1", 2, 4), Sways("bell-2", 2, 4, 0.3f), Sways("bell-3", 2, 4, 0.6f), Blinks(2.4f)),
        new Clip("rings", 1.4f, Shakes("bell-1", 34), Shakes("bell-2", 30, 0.08f), Shakes("bell-3", 34, 0.16f),
            Shakes("clapper-1", -40, 0.05f), Shakes("clapper-2", -36, 0.13f), Shakes("clapper-3", -40, 0.21f), Squeezes()));

    private static AnimatorMachine PaperPlaneMoves { get; } = ReactingToHits(
        Rest(1.2f, Sways(Middle, 1.2f, 4), Blinks(0.8f)),
        new Clip("startled", 0.8f, Squeezes(), Cheers(0.7f)));

    /// <summary>Three beats of a stick, each from less high.</summary>
    private static Key[] Beats(float degrees) =>
    [
        Key.Corner(0, 0), (0.12f, degrees), Key.Corner(0.24f, 0), (0.4f, degrees * 0.8f), Key.Corner(0.54f, 0), (0.7f, degrees * 0.6f),
        Key.Corner(0.84f, 0),
    ];

    /// <summary>
    /// Takes an array where Make takes a span: the template's lambda keeps the sounds for later,
    /// and a span cannot be captured by a lambda.
    /// </summary>
    private static SpawnItem Toy(string drawing, Vector2 size, AnimatorMachine machine, params string[] sounds) =>
        new(new Template(drawing, () => Make(drawing, size, machine, sounds))) { triggerName = Hit };

    private static SceneObject Make(string drawing, Vector2 size, AnimatorMachine machine, params ReadOnlySpan<string> sounds)
    {
        var toy = SkyThing.Make(drawing, size, machine);
        toy.AnswersHits(HeroAnimationType.Laugh, sounds);
        toy.Add(new FlipSpawnedObject());
        return toy;
    }

    /// <summary>They bounce off the plane, and come back.</summary>
    private static SceneObject MakeBalloons()
    {
        // The collider is solid and the body free to move, so the bunch can bounce, which the
        // trigger from SkyThing.Make would not allow. The circle sits 0.5 above the middle of the
        // bunch.
        var bunch = new SceneObject("Bunch", SkyThing.Draw("balloon-bunch", BalloonMoves),
            new CircleCollider { Radius = 1.4f, Offset = (0, 0.5f), Bounciness = 0.6f },
            new Body { GravityFactor = 0, Mass = 0.5f, Drag = 1.6f, AngularDrag = 3 },
            new ElasticEntity { _force = 3 });
        // Tag and layer go on the bunch, which has the collider, and not on the parent round it.
        bunch.Steers();
        bunch.AnswersHits(HeroAnimationType.Laugh, "balloons-bump");
        // Comes switched off and bursts whenever it is switched on. It hangs beside the bunch, so
        // a puff is not dragged along when the balloons bounce away.
        var puffs = PuffField.Cloud();
        bunch.Add(new PlayParticlesOnCollisionPoint { _particle = puffs });
        return new SceneObject("Balloons", new SortingGroup { Order = SkyThing.Behind }, bunch, puffs);
    }

    /// <summary>It flutters off, and comes back to where it hung.</summary>
    private static SceneObject MakeKite()
    {
        var kite = SkyThing.Make("sky-kite", (2.4f, 2.6f), KiteMoves);
        kite.AnswersHits(HeroAnimationType.Laugh, "kite-giggle");
        // Made first because StaticEntity is handed it to move the kite with.
        var flight = kite.Add(new FlyingEntityLinear { _accelerationFactor = 2 });
        kite.Add(new StaticEntity { _flyingEntity = flight, _flyingAwayVelocity = 6, _flingAwayDuration = 1.2f, _maxOffsetDistance = 6 });
        // The flutter has a Sound of its own, apart from the giggle that AnswersHits gives, so its
        // volume, up to 0.4, can change without touching the giggle.
        kite.Add(new PlaySoundOnHit
        {
            _soundScript = kite.Add(new Sound { clips = [Content.Sound("kite-flutter")] }),
            _idle = new Parameters { thisEnabled = true, volumeOverDistance = true, maxVolume = 0.4f, soundDelay = 3 },
        });
        // The flying components sit on the inner kite. The parent does not move with it, and so
        // marks the place where it hung.
        return new SceneObject("Kite", kite);
    }

    /// <summary>It darts to and fro before the plane.</summary>
    private static SceneObject MakePaperPlane()
    {
        var paper = SkyThing.Make("paper-plane", (2, 1.4f), PaperPlaneMoves);
        paper.AnswersHits(HeroAnimationType.Laugh, "kite-giggle");
        // JitteryEntity steers the paper plane through this component, so it has to exist first.
        var flight = paper.Add(new FlyingEntity { _angularVelocityFactor = 4, _accelerationFactor = 2 });
        // When hit it flees at 14, nearly three times its usual speed of 5, for 1.5 seconds. The
        // radius of 3 bounds the area for its ordinary darting.
        paper.Add(new JitteryEntity
        {
            _flyingEntity = flight,
            _areaRadius = 3,
            _flyVelocity = 5,
            _flyingAwayVelocity = 14,
            _flingAwayDuration = 1.5f,
        });
        // The parent stays where it is put, while the paper plane flies about inside it.
        return new SceneObject("Paper plane", paper);
    }
}
