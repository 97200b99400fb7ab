/*
 * Brings the drawn hills to life: each Wake method finds parts of its figure by name and gives
 * them idle clips, touch reactions, sounds or smoke. The keys of a clip start with a time in
 * seconds, followed by the value. StripHills calls the actions of OfHills by index, the first for
 * the drawing strip-hill-1, so that list must keep the order of the drawings.
 */
using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.ColoringByTask;

/// <summary>What stirs on the hills behind the row of pictures, and answers a touch.</summary>
internal static class HillAnimations
{
    /// <summary>Seconds for a round of the windmill, whose sails never stand still.</summary>
    private const float Round = 24;

    private static readonly Clip _breeze = new("breeze", 3, Turn(Whole, (0, 0), (0.8f, 2), (1.9f, -1.5f), (3, 0)));

    /// <summary>
    /// Linear keys keep the speed even, and a full turn of -360 degrees ends where it began, so the
    /// loop shows no seam.
    /// </summary>
    private static readonly Clip _milling = new("milling", Round,
        Turn("sails", Key.Linear(0, 0), Key.Linear(Round, -360)))
    { Loops = true };

    private static readonly Clip _dent = new("dent", 0.8f,
        Stretch(Whole, (0, 1), (0.1f, 0.88f), (0.28f, 1.06f), (0.46f, 0.98f), (0.8f, 1)));

    private static readonly Clip _flutter = new("flutter", 1.7f,
        Move(Whole, (0, 0, 0), (0.3f, 0.15f, 0.4f), (0.7f, 0.4f, 0.3f), (1.1f, -0.1f, 0.45f), (1.5f, 0, 0)),
        Turn(Whole, (0, 0), (0.3f, 10), (0.7f, -8), (1.1f, 8), (1.5f, 0)),
        Turn("wing-near", ToAndFro(1.5f, 9, 0, -95)),
        Scale("wing-near", (0, 1), (0.1f, 1.5f), (1.4f, 1.5f), (1.5f, 1)),
        Turn("tail", (1.4f, 0), (1.5f, 16), (1.6f, -8), (1.7f, 0)));

    private static readonly Clip _peck = new("peck", 1.6f,
        Turn(Whole, (0, 0), (0.16f, -24), (0.3f, -6), (0.46f, -24), (0.7f, 0)),
        Turn("tail", (0, 0), (0.16f, -10), (0.7f, 0), (0.9f, 12), (1.05f, 0)),
        Show("lids", (1.3f, "closed"), (1.43f, null)));

    /// <summary>
    /// The cat sways from 0.3 to 2.1 seconds, while the door is narrowed from 0.3 to 2.2. Change
    /// both together, or the cat moves behind a closed door.
    /// </summary>
    private static readonly Clip _visit = new("visit", 2.8f,
        Scale("door", (0, 1, 1), (0.3f, 0.16f, 1), (2.2f, 0.16f, 1), (2.5f, 1, 1)),
        Turn("cat", (0.3f, 0), (0.7f, 7), (1.2f, -7), (1.7f, 7), (2.1f, 0)));

    /// <summary>Brings each hill to life, in the order of the drawings.</summary>
    public static IReadOnlyList<Action<Figure>> OfHills => [WakeTree, WakeWindmill, WakeSheep, WakeBird, WakeHouse];

    private static void WakeTree(Figure hill)
    {
        hill.Part("swing").WithTouchReaction(Swing(26), "swish", idle: Swing(7));
        // A box around the crown would cover the swing.
        hill.Part("crown").WithTouchReaction(Movements.Wobble, "rustle", idle: _breeze).Add(new PolygonCollider());
    }

    private static void WakeWindmill(Figure hill)
    {
        var windmill = hill.Part("windmill");
        var sails = windmill.Add(new ClipPlayer { First = _milling });
        Tween? slowing = null;
        windmill.Add(new TouchReaction
        {
            _sound = Content.Sound("whoosh"),
            _reaction = () =>
            {
                // Ends the slowing from an earlier touch, or two tweens would set the speed at
                // once. At speed 20 a round takes 24 / 20 = 1.2 seconds.
                slowing?.Kill();
                sails.Speed = 20;
                slowing = Tweens.To(sails, static sails => sails.Speed, static (sails, speed) => sails.Speed = speed, 1, 3.5f)
                    .Ease(Ease.OutQuad);
            },
        });
    }

    private static void WakeSheep(Figure hill)
    {
        hill.Part("sheep").WithTouchReaction(Movements.Hop, "baa", idle: Graze(reach: 0.3f));
        hill.Part("lamb").WithTouchReaction(Movements.Hop, "baa", idle: Graze(reach: 0.13f)).Get<TouchReaction>()!._pitch = 1.5f;
    }

    private static void WakeBird(Figure hill)
    {
        var bird = hill.Part("bird").WithTouchReaction(_flutter, "chirp", idle: _peck).Get<TouchReaction>()!;
        // A touch on the hay dents it and startles the bird too, so the bird's reaction must exist
        // first. Touching the bird leaves the hay alone.
        hill.Part("hay").WithTouchReaction(_dent, "rustle").Get<TouchReaction>()!._reaction = bird.React;
    }

    private static void WakeHouse(Figure hill)
    {
        // The prewarming of 4 seconds is longer than the longest life of a puff, 3.2, so the smoke
        // is already at full height when it appears.
        var smoke = hill.Part("smoke").Add(new ParticleEmitter
        {
            Sprites = [Content.Art("puff")],
            Rate = 1.1f,
            PrewarmTime = 4,
            Life = (2.4f, 3.2f),
            Size = (0.3f, 0.4f),
            Spin = (-20, 20),
            Velocity = ((0.02f, 0.12f), (0.16f, 0.24f)),
            SizeOverLife = Curve.Line((0, 0.5f), (1, 1.3f)),
            ColorOverLife = new Gradient { Alphas = [(0, 0), (0.15f, 0.9f), (1, 0)] },
        });
        hill.Part("house").WithTouchReaction(_visit, "knock").Get<TouchReaction>()!._reaction = () => smoke.Emit(3);
    }

    /// <summary>
    /// Each swing is a quarter of the angle smaller and goes the other way: 26 gives 26, -19.5, 13,
    /// -6.5 and 0.
    /// </summary>
    private static Clip Swing(float angle) => new("swing", 2.8f,
        Turn("seat", (0, 0), (0.3f, angle), (0.9f, -0.75f * angle), (1.5f, 0.5f * angle), (2.1f, -0.25f * angle), (2.8f, 0)));

    /// <summary>
    /// The head goes down by the reach and nibbles by a tenth of it, so 0.3 moves between -0.3 and
    /// -0.27.
    /// </summary>
    private static Clip Graze(float reach) => new("graze", 3,
        Lift("head", (0, 0), (0.5f, -reach), (0.8f, -reach * 0.9f), (1.1f, -reach), (1.4f, -reach * 0.9f), (1.7f, -reach), (2.2f, 0)),
        Show("lids", (0.5f, "closed"), (1.9f, null), (2.6f, "closed"), (2.73f, null)));
}
