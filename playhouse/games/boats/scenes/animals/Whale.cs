using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>A whale that takes boats on its back and throws them up with its water.</summary>
internal static class Whale
{
    /// <summary>How far ahead boats come down that it has thrown, at least and at most.</summary>
    public static readonly Vector2 Landing = (11, 14);

    private const float Size = 0.82f;

    /// <summary>The height of its back above the water line.</summary>
    private const float BackHeight = 0.4f * Size;

    private const string IsBoatOn = "isBoatOn";

    /// <summary>The width of the water that carries boats.</summary>
    private const float ColumnWidth = 4.6f;

    /// <summary>The area above the back in which boats are felt.</summary>
    private static readonly Vector2 _back = (6, 5);

    /// <summary>Where a boat's middle is, seen from that of the back.</summary>
    private static readonly Vector2 _seat = (0.4f, 1);

    /// <summary>The whale sings the higher, the higher it throws the boat: up to this height.</summary>
    private const float HighestTone = 7;

    private static readonly Clip _swims = new("swims", 7,
        Turn("tail", ToAndFro(7, 2, -5, 11)),
        Turn("fin-near", ToAndFro(7, 2, 8, -14)),
        Turn("flag", ToAndFro(7, 4, -5, 6)),
        Lift(Middle, ToAndFro(7, 2, -0.05f, 0.05f)),
        Move("pupil",
            (0, 0, 0), (1.4f, 0, 0), (1.7f, -0.05f, 0.04f), (3.2f, -0.05f, 0.04f), (3.5f, 0.04f, 0), (5.4f, 0.04f, 0), (5.7f, 0, 0)),
        Show("lids", (1.4f, "closed"), (1.55f, null), (3.4f, "closed"), (3.55f, null), (5.2f, "closed"), (5.35f, null)))
    { Loops = true };

    /// <summary>It looks up at the boat, and laughs.</summary>
    private static readonly Clip _carries = new("carries", 2.4f,
        Turn("tail", ToAndFro(2.4f, 3, -8, 14)),
        Turn("fin-near", ToAndFro(2.4f, 3, 10, -26)),
        Turn("flag", ToAndFro(2.4f, 4, -12, 12)),
        Move("pupil", (0, -0.06f, 0.08f)),
        Show("mouth", (0, "open")),
        Show("lids", (0, "open"), (1.2f, "happy"), (2.3f, "open")))
    { Loops = true };

    private static readonly Clip _blows = new("blows", 1.9f,
        Turn("tail", (0, 0), (0.2f, -14), (0.5f, 22), (0.8f, -6), (1.1f, 16), (1.9f, 0)),
        Turn("fin-near", (0, 0), (0.25f, -46), (0.7f, -30), (1.1f, -46), (1.9f, 0)),
        Turn("flag", ToAndFro(1.8f, 5, 0, 16)),
        Stretch(Middle, (0, 1), (0.12f, 0.95f), (0.35f, 1.03f), (1.5f, 1.02f), (1.9f, 1)),
        Show("mouth", (0, "open"), (1.8f, null)),
        Show("lids", (0, "closed"), (0.3f, "happy"), (1.8f, null)));

    private static readonly AnimatorMachine _machine = new()
    {
        Parameters = [Parameter.Bool(IsBoatOn), Parameter.Trigger("Blows")],
        FromAny = [new("Blows", "Blows") { Blend = 0.08f }],
        States =
        [
            new("Swims", _swims) { Transitions = [new("Carries", IsBoatOn) { Blend = 0.25f }] },
            new("Carries", _carries) { Transitions = [new("Swims", "!" + IsBoatOn) { Blend = 0.5f }] },
            new("Blows", _blows) { Transitions = [new("Swims") { Blend = 0.3f }] },
        ],
    };

    public static Template AsTemplate() => new("Whale", Make);

    private static SceneObject Make()
    {
        var picture = Content.Figure("whale", Size);
        picture.Add(new SortingGroup { Order = SeaSortingOrders.Whale });
        var animator = picture.Add(new Animator(_machine) { KeepsState = true });
        var water = new ParticleSystemEmission { _toEmission = 110, _toSpeed = 9, _toSize = 1.1f };
        var column = new BoxCollider { Size = (ColumnWidth, 1) };
        var spout = new WhaleSpout { _column = column, _water = water, _whale = animator, _sound = Content.Sound("whale-blow") };
        picture.Add(new CornerTouchFilter());
        picture.Add(new TouchReaction { _sound = Content.Sound("whale-song"), _reaction = spout.Blow });

        var whale = new SceneObject("Whale", picture, new ObjectView { disableChildren = true, width = -8 });
        whale.Transform.LocalPosition = (0, SeaScene.WaterLine + BackHeight);
        whale.Add("Water", at: picture.Get<Figure>()!.Part("spout").Transform.LocalPosition * Size, Fountain(), water);
        whale.Add("Column", at: (_seat.X, 0), column, new WhaleBoatForce(), spout);
        AddBack(whale, animator, spout);
        return whale;
    }

    /// <summary>The area above the back: a boat in it is greeted, pulled to the middle and hummed to.</summary>
    private static void AddBack(SceneObject whale, Animator animator, WhaleSpout spout)
    {
        var hum = new SoundSource { Clip = Content.Sound("whale-hum"), Loops = true };
        var arrives = new OnBoatDetected();
        arrives._onBoatEnter.Add(spout.Greet);
        whale.Add("Back", at: _seat, new BoxCollider { Size = _back },
            new ColliderSize { XSize16x9 = _back.X, XSize4x3 = _back.X * 0.8f },
            new WhaleBoat { _moveToCenterLerp = 0.08f }, new HeroWhaleFun(), arrives,
            new BoatCollisionDetector { _animator = animator, parameterName = IsBoatOn },
            hum, new TriggerZoneSoundController { _source = hum, _duration = 0.4f },
            new AddPitchOverDistance
            {
                source = hum,
                horizontalDistance = false,
                maxSoundPosition = whale.Add("Highest tone", at: (0, HighestTone)).Transform,
            });
    }

    private static ParticleEmitter Fountain() => new()
    {
        Sprites = [Content.Art("boats/drop"), Content.Art("boats/spray")],
        Order = SeaSortingOrders.Whale + 1,
        MaxCount = 200,
        Shape = new ConeShape { Opening = 34, Width = 0.35f },
        Rate = 16,
        Life = (0.6f, 1.2f),
        Speed = (2.4f, 3.6f),
        Size = (0.4f, 0.8f),
        Turn = (0, 360),
        Force = (0, -9),
        ColorOverLife = new Gradient { Alphas = [(0, 0.9f), (0.7f, 0.8f), (1, 0)] },
    };
}
