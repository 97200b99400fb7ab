using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>A cake on a raft. The raccoon bites into it as he passes, and has cream all over his face.</summary>
internal static class SeaCake
{
    private const float Size = 0.85f;

    /// <summary>The state that the cake shows when it is bitten.</summary>
    private const string Bitten = "TortInBoats";

    /// <summary>The size of the area in which a hero bites: over the middle of the cake, as high as any of them sits.</summary>
    private static readonly Vector2 _bite = (0.8f, 7);

    private static readonly Clip _bitten = new(Bitten, 3,
        Stretch(Whole,
            (0, 1), (0.08f, 0.78f), (0.26f, 1.12f), (0.44f, 0.95f), (0.6f, 1), (2.3f, 1), (2.45f, 0.93f), (2.65f, 1.04f), (2.85f, 1)),
        // Most of the cream is gone, until it swells again.
        Scale("cream", (0, 1, 1), (0.1f, 1.2f, 0.25f), (1.9f, 1.15f, 0.3f), (2.35f, 0.95f, 1.25f), (2.6f, 1, 1)),
        Lift("cherry", (0, 0), (0.4f, 1.5f), (0.8f, -0.2f), (0.95f, 0.1f), (1.1f, -0.2f), (1.9f, -0.2f), (2.35f, 0.1f), (2.6f, 0)),
        Turn("cherry", (0, 0), (0.8f, 360)),
        Turn("candles", ToAndFro(1, 4, 0, 7)));

    private static readonly Clip _flickers = new("flickers", 2, Scale("flames", ToAndFro(2, 7, (1, 0.9f), (0.9f, 1.15f)))) { Loops = true };

    private static readonly AnimatorMachine _machine = AnimatorMachine.Reactions(
        new MachineState("Stands", Movements.Still), new MachineState(Bitten, _bitten));

    public static SceneObject Make()
    {
        var picture = Anchored.Picture("sea-cake", Size, _machine, SeaSortingOrders.BeforeBoats);
        picture.Get<Figure>()!.Part("candles").Add(new ClipPlayer { First = _flickers });
        picture.Add(new TouchReaction { _sound = Content.Sound("ring-squeak") });
        var splash = new CakeSplash
        {
            cakeSound = Content.Sound("cake-splat"),
            _cakeAnimator = picture.Get<Animator>()!,
            splashLeft = Cream(angle: 35),
            splashRight = Cream(angle: -35),
        };
        var cake = Anchored.Make("Cake", width: 2.1f, picture, new CakeOnCollisionPosition());
        cake.Add("Bite", new BoxCollider { Size = _bite, Offset = (0, _bite.Y / 2), IsTrigger = true }, splash);
        cake.Add("Cream to the left", at: (0, 1.4f), splash.splashLeft);
        cake.Add("Cream to the right", at: (0, 1.4f), splash.splashRight);
        return cake;
    }

    private static ParticleEmitter Cream(float angle) => new()
    {
        Sprites = [Content.Art("boats/spray")],
        Order = SeaSortingOrders.BeforeBoats + 1,
        Shape = new ConeShape { Opening = 90, Width = 0.8f, Angle = angle },
        PlayOnEnable = false,
        Loops = false,
        Burst = 26,
        Duration = 0.1f,
        StartColor = (Color.White, Color.Parse("#ffb0c8")),
        Life = (0.6f, 1.1f),
        Speed = (3, 7),
        Size = (0.5f, 1.1f),
        Turn = (0, 360),
        Force = (0, -12),
        ColorOverLife = new Gradient { Alphas = [(0.7f, 1), (1, 0)] },
    };
}
