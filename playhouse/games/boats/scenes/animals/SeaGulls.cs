using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>The gulls of the sea: one visits the boat, some sit on buoys, some swim. They differ in what they wear and in voice.</summary>
internal static class SeaGulls
{
    private const float Size = 0.62f;

    /// <summary>The order within the boat of the gull that visits it: before the hull and whoever sits in it.</summary>
    private const int OnBoat = 4;

    /// <summary>The height above its place from which a gull comes, and to which it flies away: nobody sees it there.</summary>
    private const float SkyHeight = 9;

    /// <summary>How deep it lies in the water.</summary>
    private const float SwimDepth = 0.27f;

    /// <summary>A boat in it calls a gull, which takes four seconds to its buoy and has to be there before the boat.</summary>
    private static readonly Vector2 _callArea = (56, 60);

    private static readonly Kind[] _kinds = [new("none", "gull-cry", 1), new("scarf", "gull-cry-b", 1.1f), new("cap", "gull-cry", 1.25f)];

    public static SceneObject MakeVisitor()
    {
        var flying = new BirdFlying { _birdFlyAwaySound = Content.Sound("gull-flap") };
        var picture = Picture(Chance.Pick(_kinds), GullAnimations.Sitting, flying.BirdClick);
        flying._animator = picture.Get<Animator>()!;
        return new SceneObject("Visiting gull", new SortingGroup { Order = OnBoat }, picture, flying);
    }

    public static void AddToBuoys(SceneObject root, Transform[] places) => root.Add("Gulls of the buoys", new BirdToBuoy
    {
        _templates = Templates("Sitting", MakeSitting),
        _target = places,
        yOffset = SkyHeight,
    });

    public static void AddToWater(SceneObject root, Transform[] places) => root.Add("Gulls on the water", new GullsOnWaterPooler
    {
        _templates = Templates("Swimming", MakeSwimming),
        _target = places,
        yOffset = SkyHeight,
    });

    private static Template[] Templates(string name, Func<Kind, SceneObject> make) =>
        [.. _kinds.Select(kind => new Template($"{name} gull, {kind.Wear}", () => make(kind)))];

    private static SceneObject MakeSitting(Kind kind)
    {
        var sitting = new BirdSit();
        var call = new OnBoatDetected();
        call._onBoatEnter.Add(sitting.FlyToBuoy);
        var gull = Make("Sitting gull", Picture(kind, GullAnimations.Sitting, sitting.BirdClick), sitting);
        gull.Add(new BoxCollider { Size = _callArea });
        gull.Add(call);
        return gull;
    }

    private static SceneObject MakeSwimming(Kind kind)
    {
        var swimming = new GullOnWaterController { _bubblesPS = Drops() };
        var picture = Picture(kind, GullAnimations.Swimming, swimming.BirdClick);
        picture.Transform.LocalPosition = (0, -SwimDepth);
        var gull = Make("Swimming gull", picture, swimming);
        gull.Add("Drops", swimming._bubblesPS);
        return gull;
    }

    private static SceneObject Make(string name, SceneObject picture, SeaGull flying)
    {
        flying._animator = picture.Get<Animator>()!;
        flying._birdArriveSound = Content.Sound("gull-land");
        flying._birdFlyAwaySound = Content.Sound("gull-flap");
        return new SceneObject(name, new SortingGroup { Order = SeaSortingOrders.Gulls }, picture, flying);
    }

    /// <param name="flyAway">Called when a finger touches it.</param>
    private static SceneObject Picture(Kind kind, AnimatorMachine machine, Action flyAway)
    {
        var picture = Content.Figure("sea-gull", Size);
        picture.Get<Figure>()!.Show($"wear.{kind.Wear}");
        var animator = picture.Add(new Animator(machine) { KeepsState = true });
        picture.Add(new CornerTouchFilter());
        picture.Add(new TouchReaction
        {
            _sound = Content.Sound(kind.Voice),
            _pitch = kind.Pitch,
            _reaction = () =>
            {
                animator.Set(GullAnimations.Cry);
                flyAway();
            },
        });
        return picture;
    }

    private static ParticleEmitter Drops() => new()
    {
        Sprites = [Content.Art("boats/drop")],
        Order = 1,
        Shape = new ConeShape { Opening = 90, Width = 0.7f },
        PlayOnEnable = false,
        Life = (0.4f, 0.7f),
        Speed = (2, 4),
        Size = (0.25f, 0.6f),
        Force = (0, -12),
    };

    private sealed record Kind(string Wear, string Voice, float Pitch);
}
