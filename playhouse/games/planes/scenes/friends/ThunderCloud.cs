/*
 * Hangs a cloud above the plane's way, with lightning below it. OnEnable replaces the lightning
 * each time and listens to its _struck event; a plane in the cloud's own box calls its
 * ControlLoss, and a strike, like a touch of the cloud's body, makes the cloud laugh. Make builds
 * the lasting cloud, MakeLightning the part that is thrown away, and _lightning holds the one in
 * use.
 */
using Playhouse.Gameplay;
using Playhouse.Games.Garage;
using static Playhouse.Games.Planes.SkyClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>A cloud that means to look grim. Its lightning tickles the plane, and then it has to laugh itself.</summary>
internal sealed class ThunderCloud : HeroTriggerDetector
{
    private const string Laughing = "Laughs";

    /// <summary>How far the cloud is above the plane's way, which leads through the lightning.</summary>
    private const float Height = 3.7f;

    private static readonly AnimatorMachine _machine = AnimatorMachine.Reactions(
        new("Rest", Rest(5, Bobs(5, 0.14f), Scale(Middle, ToAndFro(5, 3, 1, 1.03f)), Blinks(1.4f, "eye-*"), Blinks(3.8f, "eye-*"),
            Turn("brow-left", ToAndFro(5, 3, 0, -6)), Turn("brow-right", ToAndFro(5, 3, 0, 6)), Lift("bolts", ToAndFro(5, 10, 0, 0.05f)))),
        new MachineState(Laughing, new Clip("laughs", 2.2f, Show("mouth", (0, "laugh"), (2.1f, null)),
            Scale(Middle, ToAndFro(2, 8, (1.03f, 0.96f), (0.97f, 1.06f))),
            Turn(Middle, ToAndFro(2, 4, -4, 4)),
            Show("eyes", (0, "laugh"), (2.1f, null)),
            Lift("brow-*", (0, 0.1f), (2, 0.1f), (2.2f, 0)))));

    /// <summary>
    /// The lightning gets its clips in this order, so an index here is also the index there.
    /// </summary>
    private static readonly string[] _sounds =
    [
        "thunder-rumble-a", "thunder-rumble-b", "thunder-rumble-c", "thunder-rumble-d", "bolt-crackle", "thunder-laughs", "thunder-tickle",
    ];

    /// <summary>
    /// Null until the first OnEnable; the trigger and the laugh rely on it being set by then.
    /// </summary>
    private ThunderCloudController? _lightning;

    public static Encounter Friend => new("meet-thunder", Make) { Folder = "planes/surprises" };

    /// <summary>Once it has struck, lightning is spent: whenever the cloud comes, it has new one.</summary>
    protected override void OnEnable()
    {
        // The old one goes first, or two would hang under the cloud; the first time there is none.
        _lightning?.SceneObject.Destroy();
        _lightning = MakeLightning();
        _lightning._struck.Add(Laugh);
        SceneObject.Add(_lightning.SceneObject, at: (0, -0.8f));
    }

    /// <summary>The plane has come right into it.</summary>
    protected override void ProcessTriggerEnterEvent() => _lightning!.ControlLoss();

    private void Laugh()
    {
        Get<Animator>()!.Set(Laughing);
        // The emitter on the lightning itself is the one with the falling bolts; crackle and
        // sparks sit on objects below it.
        _lightning!.Get<ParticleEmitter>()!.Stop();
        // Looked up by name, so that the list can be reordered; as it stands, this gives 5. A name
        // that isn't in the list would give -1.
        _lightning.PlaySound(Array.IndexOf(_sounds, "thunder-laughs"));
    }

    private static SceneObject Make()
    {
        var cloud = Content.Figure("thunder-cloud", 1.25f);
        cloud.Layer = Layers.SkyLife;
        cloud.Add(new SortingGroup { Order = SkyThing.Before });
        cloud.Add(new BoxCollider { Size = (3, 1.4f), IsTrigger = true });
        cloud.Add(new Animator(_machine));
        cloud.Add(new ThunderCloud());
        cloud.WatchPilot();
        cloud.Get<Figure>()!.Part("body").Add(new CornerTouchFilter()).SceneObject.Add(new TouchReaction
        {
            _sound = Content.Sound("thunder-laughs"),
            _reaction = () => cloud.Get<Animator>()!.Set(Laughing),
        });
        var place = new SceneObject("Thunder");
        place.Add(cloud, at: (0, Height));
        return place;
    }

    private static ThunderCloudController MakeLightning()
    {
        var crackle = new ParticleEmitter
        {
            Sprites = [Content.Art("spark-ring")],
            PlayOnEnable = false,
            InWorld = false,
            Order = PlaneTrail.Order,
            Rate = 12,
            Life = 0.16f,
            Size = (1.3f, 1.6f),
            Turn = (0, 360),
        };
        var sparks = new ParticleEmitter
        {
            Sprites = [Content.Art("spark-bolt")],
            PlayOnEnable = false,
            Order = SkyThing.Before,
            Shape = new RoundShape { Size = (3, 2), IsHollow = true },
            Rate = 16,
            Life = (0.3f, 0.6f),
            Speed = (1, 3),
            Size = (0.4f, 0.8f),
            Turn = (-40, 40),
            SizeOverLife = Curve.Line((0, 1), (1, 0.3f)),
        };
        var lightning = new ThunderCloudController
        {
            _lightningsFollow = crackle,
            _sound = new Sound { clips = [.. _sounds.Select(static name => Content.Sound(name))] },
        };
        // Bolts fall 7 to 9 units a second for 0.85 seconds, so about 6 to 7.7 units: enough to
        // cross the plane's way from a cloud at 3.7. Prewarmed by a second, longer than a bolt
        // lives, the shower is complete from the start.
        var bolts = new ParticleEmitter
        {
            Sprites = [Content.Art("spark-bolt")],
            Order = SkyThing.Before,
            Shape = new BoxShape { Size = (2.6f, 0.2f) },
            Rate = 16,
            PrewarmTime = 1,
            Life = 0.85f,
            Velocity = ((-0.6f, 0.6f), (-9, -7)),
            Size = (0.7f, 1.1f),
            Turn = (-14, 14),
            SizeOverLife = Curve.Through((0, 0.3f), (0.2f, 1), (1, 1)),
            ColorOverLife = new Gradient { Alphas = [(0, 1), (0.8f, 1), (1, 0)] },
        };
        // Controller and bolts have to share one object, as Laugh gets the emitter from the
        // controller. The object itself needn't be kept: the controller leads back to it through
        // SceneObject.
        _ = new SceneObject("Lightning", bolts, lightning, lightning._sound,
            new SceneObject("Crackle", crackle, new Passenger(), new SceneObject("Sparks", sparks)));
        return lightning;
    }
}
