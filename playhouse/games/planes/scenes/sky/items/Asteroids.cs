/*
 * Builds two encounters: a field of six stones that the plane can knock about, and a single stone
 * that waits, switched off, below a tall trigger. The stones of the field take their drawing, tag
 * and answer to hits from SkyThing, share one state machine, and run StepAside when hit, which
 * reads the current plane from PlaneData. The falling stone uses none of that: it loops a clip of
 * its own, and its FallingAsteroid is handed the sound, the trail and the wrapper round the
 * picture that are put into the scene with it.
 */
using Playhouse.Gameplay;
using Playhouse.Games.Garage;
using Playhouse.Games.Vehicles;
using static Playhouse.Games.Planes.SkyClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>Sleepy stones that the plane knocks about, and one that falls past it, giggling.</summary>
internal static class Asteroids
{
    private const string Folder = "planes/asteroids";

    /// <summary>
    /// Applied to the drawing and to the collider alike in MakeStone, so the two keep fitting each
    /// other. The radii in the table below are before scaling: 0.85 becomes 0.9775.
    /// </summary>
    private const float Scale = 1.15f;

    /// <summary>So heavy that they turn slowly.</summary>
    private const float StoneMass = 6;

    /// <summary>The speed of a stone that is hit, in units a second.</summary>
    private const float Hop = 6;

    /// <summary>
    /// Both the scale of the drawing and the radius of the trigger, so a change here moves the two
    /// together.
    /// </summary>
    private const float FallingScale = 1.3f;

    /// <summary>
    /// Dealt out by index modulo three: stones a and d share the first sound, b and e the second, c
    /// and f the third.
    /// </summary>
    private static readonly string[] _bonks = ["asteroid-bonk-a", "asteroid-bonk-b", "asteroid-bonk-c"];

    /// <param name="At">From the middle of the field.</param>
    /// <param name="Radius">Of what the plane bumps into.</param>
    private static readonly (string Name, Vector2 At, float Radius)[] _all =
    [
        ("a", (-3.6f, 0.3f), 0.85f), ("b", (-1.4f, 2.7f), 0.7f), ("c", (0.6f, -0.4f), 0.85f),
        ("d", (3, 2.2f), 0.9f), ("e", (4.6f, -0.6f), 0.9f), ("f", (-1.2f, -2.9f), 0.75f),
    ];

    /// <summary>
    /// One machine serves all the stones. The open mouth ends at 2.5 seconds and the awake eyes at
    /// 2.9, both within the 3.4 of the clip, so its end cuts neither short.
    /// </summary>
    private static readonly AnimatorMachine _machine = ReactingToHits(
        Rest(5, Scale("mouth*", ToAndFro(5, 2, 0.75f, 1.15f)), Scale(Middle, ToAndFro(5, 2, 0.98f, 1.03f)),
            Sways("bobble", 5, 10), Sways("flower", 5, 6), Scale("mouse", ToAndFro(5, 2, 0.95f, 1.05f))),
        new Clip("wakes", 3.4f,
            Squeezes(),
            Show("eyes", (0, "awake"), (2.9f, null)),
            Show("mouth", (0, "open"), (2.5f, null)),
            Shakes("bobble", 50), Shakes("flower", 30), Shakes("mask", 12), Lift("mouse", (0, 0), (0.2f, 0.12f), (0.6f, 0)),
            Scale("eyes*", Gameplay.Blinks.At(1.2f, 1.6f))));

    /// <summary>
    /// The 0.6 seconds stand in the clip and in each of its three motions. They have to change
    /// together, or the loop would jump or pause.
    /// </summary>
    private static readonly Clip _giggles = new("giggles", 0.6f,
        Scale("mouth", ToAndFro(0.6f, 2, 0.85f, 1.15f)),
        Lift("body", ToAndFro(0.6f, 2, -0.05f, 0.05f)),
        Stretch("tail", ToAndFro(0.6f, 2, 0.94f, 1.08f)))
    { Loops = true };

    /// <summary>
    /// Hands over the method, not its result, so reading this property builds no stones. Each read
    /// gives a new Encounter.
    /// </summary>
    public static Encounter Field => new("meet-asteroids", MakeField) { Folder = Folder };

    public static Encounter Falling => new("meet-falling-asteroid", MakeFalling) { Folder = Folder };

    private static SceneObject MakeField()
    {
        // The trigger reaches 6 to each side and 4 up and down, which takes in the stones with
        // their radii: e ends at 4.6 + 0.9 × 1.15 = 5.635, and f at -2.9 - 0.75 × 1.15 = -3.7625.
        // Make it larger if a stone moves further out.
        var field = new SceneObject("Asteroids", new BoxCollider { Size = (12, 8), IsTrigger = true }) { Layer = Layers.SkyLife };
        var stones = new SceneObject[_all.Length];
        for (var i = 0; i < stones.Length; i++)
            stones[i] = field.Add(MakeStone($"asteroid-{_all[i].Name}", _all[i].Radius, _bonks[i % _bonks.Length]), at: _all[i].At);
        // The two arrays run side by side: body i belongs to stone i. Reading the bodies relies on
        // MakeStone having given each stone one.
        field.Add(new AsteroidsController
        {
            asteroidsArray = stones,
            asteroids = [.. stones.Select(static stone => stone.Get<Body>()!)],
        });
        return field;
    }

    private static SceneObject MakeStone(string drawing, float radius, string sound)
    {
        // Without gravity a stone stays where it is put until something pushes it, and drag then
        // slows it down. The collider is solid, where SkyThing.Make would give a box trigger
        // through which things pass.
        var stone = new SceneObject(drawing,
            new SortingGroup { Order = SkyThing.Behind },
            new CircleCollider { Radius = radius * Scale, Bounciness = 0.6f },
            new Body { GravityFactor = 0, Mass = StoneMass, Drag = 0.9f, AngularDrag = 0.2f });
        stone.Steers();
        stone.Add(SkyThing.Draw(drawing, _machine, Scale));
        // AnswersHits returns the toy it has added, and the callback keeps hold of this one stone,
        // so a hit moves no other.
        stone.AnswersHits(HeroAnimationType.Laugh, sound)._onHit.Add(() => StepAside(stone));
        return stone;
    }

    /// <summary>Lets a stone give way, or the plane would push it along on its nose.</summary>
    private static void StepAside(SceneObject stone)
    {
        // With no PlaneData or no current plane there is nothing to step aside from, and the stone
        // gets no push.
        if (PlaneData.instance?.currentPlaneBehaviour is not { } plane)
            return;
        // A stone below the plane goes down; one above it, or level with it, goes up.
        var side = stone.Transform.Position.Y < plane.Transform.Position.Y ? -1 : 1;
        // An impulse is mass times change of speed, so the factor StoneMass cancels the body's
        // mass and Hop stays a speed. A stone at height 1 with the plane at 2 gets -1 × 6 × 6 =
        // -36, which changes its speed by -6. This comes on top of the speed it already has.
        stone.Get<Body>()!.AddImpulse((0, side * Hop * StoneMass));
    }

    /// <summary>Makes a place on the plane's way, as high as the picture, past which an asteroid falls.</summary>
    private static SceneObject MakeFalling()
    {
        var picture = Content.Figure("falling-asteroid", FallingScale);
        picture.Add(new ClipPlayer { First = _giggles });
        // FallingAsteroid gets this wrapper and not the figure, so what it does to the transform
        // stays apart from the clip that moves the figure's parts.
        var trembling = new SceneObject("Trembling", picture);
        var trail = new TrailRenderer
        {
            Width = 1,
            Widths = Curve.Line((0, 1), (1, 0)),
            Life = 0.8f,
            Order = -1,
            Color = Color.Parse("#ffc466").WithAlpha(0.5f),
        };
        var falling = new FallingAsteroid
        {
            _picture = trembling.Transform,
            _sound = new Sound { clips = [Content.Sound("asteroid-falls")] },
            _trail = trail,
            _duration = 2.2f,
            _positionShakePower = (0.25f, 0.25f, 0),
        };
        // The sound and the trail added here are the very objects that FallingAsteroid holds. New
        // ones in their place would leave it working with a sound and a trail that are not in the
        // scene.
        var asteroid = new SceneObject("Falling asteroid",
            new SortingGroup { Order = SkyThing.Behind }, falling, falling._sound, trail, new CornerTouchFilter(),
            new CircleCollider { Radius = FallingScale, IsTrigger = true },
            new TouchReaction { _sound = Content.Sound("comet-giggle") }, trembling)
        { Active = false, Layer = Layers.SkyLife };
        // The spawner and its trigger sit on the parent, which stays active while the asteroid
        // below it is switched off. On the asteroid itself they would be off as well.
        return new SceneObject("Way of an asteroid",
            new BoxCollider { Size = (2, 16), IsTrigger = true }, new AsteroidSpawner { _asteroid = falling, _updateDelay = 1 }, asteroid)
        { Layer = Layers.SkyLife };
    }
}
