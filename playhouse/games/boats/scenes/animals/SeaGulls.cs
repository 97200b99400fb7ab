using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>The gulls of the sea: one visits the boat, some sit on buoys, some swim. Each has something on, and a voice of its own.</summary>
internal static class SeaGulls
{
    private const float Size = 0.62f;

    /// <summary>Before the hull and whoever sits in it. It counts within the boat.</summary>
    private const int OnBoat = 4;

    /// <summary>Above its place, from where it comes and where it flies to: nobody sees it there.</summary>
    private const float SkyHeight = 9;

    /// <summary>How deep it lies in the water.</summary>
    private const float SwimDepth = 0.27f;

    /// <summary>Units ahead of a boat under way. A gull that is called takes four seconds to its buoy.</summary>
    private static readonly Vector2 _callArea = (56, 60);

    private static readonly (string Wear, string Voice, float Pitch)[] _gulls =
        [("none", "gull-cry", 1), ("scarf", "gull-cry-b", 1.1f), ("cap", "gull-cry", 1.25f)];

    public static SceneObject MakeVisitor()
    {
        var gull = Chance.Pick(_gulls);
        var flying = new BirdFlying { _birdFlyAwaySound = Content.Sound("gull-flap") };
        var visitor = Make("Visiting gull", gull, GullMoves.Sitting, flying.BirdClick, animator => flying._animator = animator, flying);
        visitor.Get<SortingGroup>()!.Order = OnBoat;
        return visitor;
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

    private static Template[] Templates(string name, Func<(string, string, float), SceneObject> make) =>
        [.. _gulls.Select(gull => new Template($"{name} gull, {gull.Wear}", () => make(gull)))];

    private static SceneObject MakeSitting((string, string, float) gull)
    {
        var sitting = new BirdSit();
        var call = new OnBoatDetected();
        call._onBoatEnter.Add(sitting.FlyToBuoy);
        var made = MakeSeaGull("Sitting gull", gull, GullMoves.Sitting, sitting);
        made.Add(new BoxCollider { Size = _callArea });
        made.Add(call);
        return made;
    }

    private static SceneObject MakeSwimming((string, string, float) gull)
    {
        var swimming = new GullOnWaterController { _bubblesPS = Drops() };
        var made = MakeSeaGull("Swimming gull", gull, GullMoves.Swimming, swimming);
        made.Child("Picture")!.Transform.LocalPosition = (0, -SwimDepth);
        made.Add("Drops", swimming._bubblesPS);
        return made;
    }

    private static SceneObject MakeSeaGull(string name, (string, string, float) gull, AnimatorMachine moves, SeaGull flying)
    {
        flying._birdArriveSound = Content.Sound("gull-land");
        flying._birdFlyAwaySound = Content.Sound("gull-flap");
        return Make(name, gull, moves, flying.BirdClick, animator => flying._animator = animator, flying);
    }

    private static SceneObject Make(
        string name, (string Wear, string Voice, float Pitch) gull, AnimatorMachine moves, Action fly, Action<Animator> hand, Component flying)
    {
        var picture = Content.Figure("sea-gull", Size);
        picture.Name = "Picture";
        picture.Get<Figure>()!.Show($"wear.{gull.Wear}");
        var animator = picture.Add(new Animator(moves) { KeepsState = true });
        hand(animator);
        picture.Add(new YieldsCorner());
        picture.Add(new Tickles
        {
            _sound = Content.Sound(gull.Voice),
            _pitch = gull.Pitch,
            _answer = () =>
            {
                animator.Set(GullMoves.Cry);
                fly();
            },
        });
        return new SceneObject(name, new SortingGroup { Order = SeaOrders.Gulls }, picture, flying);
    }

    private static ParticleEmitter Drops() => new()
    {
        Sprites = [Content.Art("boats/drop")],
        Order = 1,
        Shape = new ConeShape { Opening = 90, Width = 0.7f },
        PlaysAtOnce = false,
        Life = (0.4f, 0.7f),
        Speed = (2, 4),
        Size = (0.25f, 0.6f),
        Force = (0, -12),
    };
}
