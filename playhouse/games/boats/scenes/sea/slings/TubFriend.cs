using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>A young hippo in a wash tub with a shirt for a sail. Once on every trip he catches up, keeps company, and sails on.</summary>
internal static class TubFriend
{
    private const float Size = 0.8f;
    private const string Laughs = "laughs";

    // The places for islands behind which he may come first.
    private const int First = 1;
    private const int Last = 3;

    /// <summary>How far behind the middle of such a place he comes.</summary>
    private const float BehindIsland = 5;

    /// <summary>How far the boat sails until he is gone.</summary>
    private const float Way = 80;

    private static readonly Clip _sails = new("sails", 4, Sails()) { Loops = true };

    private static readonly Clip _greets = new("greets", 3.2f,
    [
        .. Sails(), Turn("arm-wave", ToAndFro(3, 7, -14, 14)), Turn("head", ToAndFro(3, 3, -5, 5)),
        Show("mouth", (0, "open"), (2.9f, null)),
        Call(0, static () => Content.Sound("boats/hippo-hello").PlayOnce()),
    ]);

    private static readonly Clip _laughs = new(Laughs, 1.5f,
        Stretch(Whole, (0, 1), (0.1f, 0.9f), (0.3f, 1.06f), (0.5f, 0.97f), (0.7f, 1)), Turn("head", ToAndFro(1.4f, 4, -7, 7)),
        Turn("arm-wave", ToAndFro(1.4f, 5, -14, 14)), Turn("ears", ToAndFro(1.4f, 6, -5, 5)), Show("mouth", (0, "open"), (1.4f, null)));

    private static readonly AnimatorMachine _machine = AnimatorMachine.Reactions(
        new MachineState(_sails.Name, _sails),
        new MachineState("Greet", _greets),
        new MachineState(Laughs, _laughs));

    public static Template AsTemplate() => new("Friend", Make);

    /// <summary>He comes as soon as the boat crosses an unseen line behind which there is no island for a while.</summary>
    public static void AddTo(SceneObject root)
    {
        var line = PortBuilder.Wall(1, isTrigger: true);
        var (passes, friend) = (new OnBoatDetected(), new GenerateBoat { _templates = [AsTemplate()] });
        var x = SandBanks.MiddleOf(Chance.Range(First, Last + 1)) + BehindIsland;
        var turn = root.Add("Friend's turn", at: (x, 0), line, passes, friend);
        passes._onBoatEnter.Add(() =>
        {
            if (IsIslandAhead(turn.Transform.Position.X))
            {
                turn.Transform.Position += (SandBanks.Width, 0, 0);
                return;
            }
            line.Enabled = false;
            friend.StartCoroutine(Come(friend));
        });
    }

    private static bool IsIslandAhead(float x) => IslandsPositionsAndSizes.instance is { } islands
        && islands.IslandsInfo.Values.Any(island => island.xLeft > x && island.xLeft < x + Way);

    /// <summary>An island may moor the boat on the line, and as long as one is open he would turn back at once.</summary>
    private static IEnumerator<Wait> Come(GenerateBoat friend)
    {
        yield return Wait.Until(static () => Island.IsSeaSeen);
        friend.Generate();
    }

    private static SceneObject Make()
    {
        var picture = Anchored.Picture("tub-friend", Size, _machine, SeaSortingOrders.Whale);
        var splash = Splash();
        picture.Add("Splash", at: (0, 0.2f), splash);
        picture.Add(new TouchReaction
        {
            _reaction = () =>
            {
                picture.Get<Animator>()!.PlayFrom(Laughs, 0, blend: 0.06f);
                splash.Play();
                Content.Sound("drop").PlayOnce();
            },
            _sound = Content.Sound("hippo-laugh"),
        });
        return new SceneObject("Friend", new Body { Kind = BodyKind.Kinematic }, picture,
            new CharacterOnBoat { _heroAnimation = picture.Get<Animator>()!, _initY = SeaWater.BackLine, _offSetX = 6.5f });
    }

    private static ParticleEmitter Splash() => new()
    {
        Sprites = [Content.Art("drop")],
        Order = SeaSortingOrders.BeforeBoats,
        Shape = new ConeShape { Opening = 110, Width = 2 },
        PlayOnEnable = false,
        Loops = false,
        Duration = 0.1f,
        Burst = 16,
        Life = (0.5f, 0.9f),
        Speed = (4, 7),
        Size = (0.6f, 1.4f),
        Force = (0, -12),
        ColorOverLife = new Gradient { Alphas = [(0, 1), (0.7f, 1), (1, 0)] },
    };

    private static ClipItem[] Sails() =>
    [
        Turn(Middle, ToAndFro(4, 2, -2.5f, 2.5f)), Lift(Middle, ToAndFro(4, 3, -0.05f, 0.06f)),
        Turn("arm-oar", ToAndFro(4, 4, -12, 12)), Turn("sail", ToAndFro(4, 3, -2, 3)), Scale("eye*", Blinks.At(1.1f, 3)),
    ];
}
