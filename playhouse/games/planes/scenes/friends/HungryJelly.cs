/*
 * Builds a jelly monster that rises from a cloud of cream, takes the plane into its mouth and
 * spits it out again. `Make` sets up a chain of nested objects for the body, trigger areas for
 * sight, reach, mouth and touch, and the components that work on them, wired to one another by
 * reference. Several of these start disabled and wait for their turn. `_machine` animates the body
 * and, in a layer of its own, the mouth, while the helpers below build its states, clips and
 * emitters.
 */
using Playhouse.Gameplay;
using static Playhouse.Games.Planes.SkyClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>A jelly on a stalk in whipped cream, which finds planes delicious, and very ticklish.</summary>
internal static class HungryJelly
{
    private const string Giggle = "Wiggle";

    /// <summary>The plane has room in it, and its pilot is seen below the eyes.</summary>
    private const float Size = 1.35f;

    /// <summary>How far the cream is below the plane's way, in units.</summary>
    private const float Depth = 4.8f;

    /// <summary>From the body's foot to where the plane is held.</summary>
    private const float MouthHeight = 1.35f;

    private static readonly string[] _giggles = ["planes/jelly-giggles-a", "planes/jelly-giggles-b", "planes/jelly-giggles-c"];

    /// <summary>
    /// The main layer returns to "Rest" after each reaction. The layer above changes only the mouth
    /// and uses one trigger for two things: in "Smiles" it opens the mouth to eat, in "Full" it
    /// opens it to spit. "Opens" and "Spits" pass on by themselves after 0.5 and 0.7 seconds. So
    /// "Mouth" has to be set once for eating and once for spitting, or the drawing falls out of
    /// step with the plane.
    /// </summary>
    private static readonly AnimatorMachine _machine = new()
    {
        Parameters =
        [
            Parameter.Trigger("Eat"), Parameter.Trigger("Eject"), Parameter.Trigger("Mouth"), Parameter.Trigger(Giggle),
        ],
        States =
        [
            new("Rest", Rest(2.4f, Stretch(Whole, ToAndFro(2.4f, 1, 1, 1.05f)), Sways("arm-left", 2.4f, 12), Sways("arm-right", 2.4f, -12),
                Sways("cream", 1.2f, 2), Blinks(1.5f, "eye-*"))),
            Once("Eat", new Clip("eats", 1.2f, Says("planes/jelly-slurp"),
                Stretch(Whole, (0, 1), (0.25f, 1.2f), (0.6f, 1.1f), (0.75f, 0.8f), (0.92f, 1.12f), (1.2f, 1)),
                Turn("arm-left", (0, 0), (0.5f, -40), (1.2f, 0)), Turn("arm-right", (0, 0), (0.5f, 40), (1.2f, 0)))),
            Once("Eject", new Clip("spits", 1, Says("planes/jelly-spit"),
                Stretch(Whole, (0, 0.75f), (0.12f, 1.25f), (0.3f, 0.9f), (0.5f, 1.08f), (0.75f, 0.97f), (1, 1)),
                Turn("arm-left", (0, 40), (0.2f, -40), (1, 0)), Turn("arm-right", (0, -40), (0.2f, 40), (1, 0)))),
            Once(Giggle, Giggles(0.9f)),
        ],
        FromAny = [new("Eat", "Eat"), new("Eject", "Eject"), new(Giggle, Giggle)],
        Above =
        [
            new("Mouth",
                Shows("Smiles", "smile", 1, then: new("Opens", "Mouth")), Shows("Opens", "open", 0.5f, then: new("Full")),
                Shows("Full", "full", 1, then: new("Spits", "Mouth")), Shows("Spits", "open", 0.7f, then: new("Smiles"))),
        ],
    };

    /// <summary>
    /// 4.8 down to the cream and 1.2 more for the cloud itself make 6 units.
    /// </summary>
    public static Encounter Friend => new("meet-jelly", Make) { RoomBelow = Depth + 1.2f };

    private static SceneObject Make()
    {
        var root = new SceneObject("Jelly") { Layer = Layers.SkyLife };
        // Foot, height and lean start at the same point, 4.8 below the plane's way. The mouth is
        // 1.35 above it, so the jelly has to climb 3.45 units to hold a plane at its own height.
        // The foot stays put, and the stalk spans the gap from there to `lean`.
        var foot = root.Add("Foot", at: (0, -Depth)).Transform;
        var height = root.Add("Height", at: (0, -Depth)).Transform;
        var lean = root.Add("Lean", at: (0, -Depth)).Transform;
        // Leaning, belly and wobble each have an object of their own, so that components can turn
        // them at the same time without overwriting one another: surveillance gets `lean`, the
        // touch reaction gets `wobble`.
        var belly = lean.SceneObject.Add("Belly");
        var wobble = belly.Add("Wobble");
        var body = wobble.Add(MakeBody());
        var front = body.Get<SortingGroup>()!;

        // From back to front: the stalk at -1, arms and back at 0, the body at 1 and the cream at
        // 2, all counted from `SkyThing.Behind`. The cream thus hides the body's lower end.
        var cloud = new SortingGroup { Order = SkyThing.Behind + 2 };
        var cream = root.Add("Cream", at: (0, -Depth), cloud, new SpriteRenderer { Sprite = Content.Art("jelly-cloud") });
        cream.Transform.Scale = (Size, Size, 1);
        root.Add("Stalk", new Column { _foot = foot, _top = lean },
            new SpriteRenderer { Sprite = Content.Art("jelly-stalk"), Mode = SpriteMode.Tiled, Order = SkyThing.Behind - 1 });

        // Mouth and touch area hang beside the drawing, not in it, so `Size` doesn't enlarge them:
        // their numbers are plain units.
        var mouth = wobble.Add("Mouth", at: (0, MouthHeight), new BoxCollider { Size = (4, 3.4f), IsTrigger = true });
        mouth.Layer = Layers.SkyLife;
        var touch = wobble.Add("Touch", at: (0, 3), new BoxCollider { Size = (7, 6), IsTrigger = true, Enabled = false });
        touch.Steers();
        // The reach ends 9 units to each side and `sight` 15, both centred 4 above the root. A
        // plane coming from the side is therefore seen before it can be reached for.
        var reach = new BoxCollider { Size = (18, 22), Offset = (0, 4), IsTrigger = true, Enabled = false };
        var scaling = new JellyMonsterScalling { _mouth = mouth.Transform, _jellyScale = height, _collider = reach, Enabled = false };
        root.Add("Reach", reach, scaling).Layer = Layers.SkyLife;

        var sight = new BoxCollider { Size = (30, 24), Offset = (0, 4), IsTrigger = true };
        root.Add(sight);
        root.Add(new JellyMonsterBodySurveillance
        {
            _jellyRotation = lean,
            _jelleMonsterEyesStaring = body.Get<EyesStaring>()!,
            _collider = sight,
        });
        // Eating and liberating share the same two sorting groups, `front` and `cloud`, so both
        // work on one drawing order. The liberator starts disabled.
        root.Add(new JellyMonsterEating { _mouth = mouth.Transform, _bodyFrontSortingGroup = front, _cloudSortingGroup = cloud });
        root.Add(new JellyMonsterLiberator { _bodyFrontSortingGroup = front, _cloudSortingGroup = cloud, Enabled = false });
        root.Add(new JellyMonsterParticle { _spitting = AddDrops(wobble) });
        root.Add(new JellyStalk { _height = height, _body = lean });
        var reaction = touch.Add(new JellyMonsterTouchReaction
        {
            _jellyRotation = wobble.Transform,
            _collider = touch.Get<Collider>()!,
            Enabled = false,
        });
        // Takes the scaling, the reaction and the mouth made above, and is itself handed to the
        // belly below, which fixes the order of these steps.
        var monster = root.Add(new JellyMonsterMediator
        {
            _mouth = mouth.Add(new JellyMonsterMouth()),
            _scalling = scaling,
            _touchReaction = reaction,
        });
        belly.Add(new JellyBelly { _monster = monster, _mouth = mouth.Transform, _bubbles = AddBubbles(wobble) });
        root.Add(new JellyHint { _reaction = reaction, _hand = root.AddHand() });
        return root;
    }

    /// <summary>Its eyes follow the pilot only while the plane is near: see <see cref="JellyMonsterBodySurveillance"/>.</summary>
    private static SceneObject MakeBody()
    {
        var body = Content.Figure("jelly-body", Size);
        body.Add(new SortingGroup { Order = SkyThing.Behind + 1 });
        // Sorting at the root takes these parts out of the body's own group; within it, they
        // couldn't lie on a different level from the rest of the body.
        foreach (var part in (string[])["arm-left", "arm-right", "back"])
            body.Get<Figure>()!.Part(part).Add(new SortingGroup { Order = SkyThing.Behind, SortsAtRoot = true });
        var animator = body.Add(new Animator(_machine));
        body.WatchPilot().Enabled = false;
        body.Add(new CornerTouchFilter());
        body.Add(new TouchReaction { _reaction = () => animator.Set(Giggle) });
        return body;
    }

    /// <summary>Adds the bubbles around a plane that is inside.</summary>
    private static ParticleEmitter AddBubbles(SceneObject body)
    {
        // Not being in world space, the bubbles move along when the body sways. At 7 a second and
        // a life of 1 to 1.6 seconds, some 7 to 11 are there at once.
        var bubbles = new ParticleEmitter
        {
            Sprites = [Content.Art("jelly-bubble")],
            PlayOnEnable = false,
            InWorld = false,
            Order = SkyThing.Before,
            Shape = new BoxShape { Size = (3.6f, 0.2f) },
            Rate = 7,
            Life = (1, 1.6f),
            Velocity = ((-0.3f, 0.3f), (1.2f, 2)),
            Size = (0.25f, 0.6f),
            SizeOverLife = Curve.Through((0, 0.2f), (0.2f, 1), (0.9f, 1.1f), (1, 0)),
        };
        body.Add("Bubbles", at: (0, 0.6f), bubbles);
        return bubbles;
    }

    /// <summary>Emitters point up, and these drops fly ahead: so it is two of them.</summary>
    private static ParticleEmitter AddDrops(SceneObject body)
    {
        // Only the upright emitter is returned. The second one, turned by 45 degrees, hangs below
        // it in the same "Spit" object. Together they throw 22 drops.
        var spit = Drops(burst: 6);
        var ahead = new SceneObject("Ahead", Drops(burst: 16));
        ahead.Transform.Angle = -45;
        body.Add("Spit", at: (2, MouthHeight), spit, ahead);
        return spit;
    }

    private static ParticleEmitter Drops(int burst) => new()
    {
        Sprites = [Content.Art("jelly-drop")],
        PlayOnEnable = false,
        Loops = false,
        Order = SkyThing.Before,
        Shape = new ConeShape { Opening = 50, Width = 0.6f },
        Burst = burst,
        Duration = 0.2f,
        Life = (0.6f, 1.1f),
        Speed = (5, 13),
        Force = (0, -16),
        Size = (0.5f, 1.4f),
        SizeOverLife = Curve.Line((0, 1), (1, 0.4f)),
    };

    /// <summary>
    /// The drawing is set once at the start and holds. `seconds` matters as a delay where `then`
    /// has no trigger.
    /// </summary>
    private static MachineState Shows(string name, string mouth, float seconds, Transition then) =>
        new(name, new Clip(name, seconds, Show("mouth", (0, mouth)))) { Transitions = [then] };

    /// <summary>
    /// The transition has no condition, so it is taken when the clip is over.
    /// </summary>
    private static MachineState Once(string name, Clip clip) => new(name, clip) { Transitions = [new("Rest")] };

    private static ClipItem Says(string sound) => Call(0, () => Content.Sound(sound).PlayOnce());

    /// <summary>
    /// The clip is built once, but the sound is picked inside the call, so each giggle draws anew.
    /// The movements scale with `seconds`: at 0.9, the laughing eyes go at 0.81, shortly before the
    /// end.
    /// </summary>
    private static Clip Giggles(float seconds) => new("giggles", seconds,
        Call(0, static () => Content.Sound(Chance.Pick(_giggles)).PlayOnce()),
        Stretch(Whole, ToAndFro(seconds, 4, 1, 0.9f)),
        Turn("arm-left", ToAndFro(seconds, 3, 0, -35)), Turn("arm-right", ToAndFro(seconds, 3, 0, 35)),
        Turn("cream", ToAndFro(seconds, 4, -5, 5)),
        Show("eyes", (0, "laugh"), (seconds * 0.9f, null)));
}
