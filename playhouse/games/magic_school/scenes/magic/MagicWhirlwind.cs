/*
 * Builds a whirlwind that wanders over the floor with books and leaves circling it, and laughs
 * when touched. Make nests three objects: the outermost holds the paths and the drifting leaves,
 * the next is what MenuHurricane gets to move, and "all" holds everything that grows and shrinks
 * with it. Whirl makes the swaying tracks that the clips for coming, whirling and laughing share.
 * A touch is answered right in Make, which sets the trigger for the laugh and plays its sound.
 */
namespace Playhouse.Games.MagicSchool;

/// <summary>A whirlwind that laughs, and carries leaves and books about.</summary>
internal static class MagicWhirlwind
{
    private const float Size = 0.85f;
    /// <summary>
    /// The drawing needs parts "band-1" to "band-7" to match, for Whirl builds these names by
    /// counting.
    /// </summary>
    private const int Bands = 7;
    private const int KeysARound = 16;

    private static readonly (string Picture, string Color, float Height, float Radius, float Size)[] _carried =
    [
        ("book-red", "#ffffff", 4.6f, 3.1f, 0.8f), ("leaf", "#7fc94e", 3.7f, 2.9f, 0.8f), ("book-blue", "#ffffff", 2.5f, 2.4f, 0.75f),
        ("leaf", "#ff9d4d", 3.1f, 3.3f, 0.9f), ("leaf", "#ffc83a", 1.8f, 2, 0.7f), ("magic-star", "#ffffff", 1, 1.5f, 0.5f),
        ("leaf", "#f2645a", 4.9f, 2.6f, 0.75f), ("leaf", "#7fc94e", 0.6f, 1.3f, 0.6f),
    ];

    /// <summary>
    /// Places on the floor and not offsets from a start, between -8 and 8 across and -4.6 and -2.3
    /// in height. One path begins on the left and the other on the right.
    /// </summary>
    private static readonly Vector2[][] _paths =
    [
        [(-7.5f, -3), (-5, -4.4f), (-1, -2.5f), (5, -4.2f), (8, -2.9f), (3, -2.3f), (-4, -4.6f), (-7, -3), (-2, -2.4f), (4, -3.8f)],
        [(7.5f, -3), (5, -2.4f), (1, -4.4f), (-5, -2.5f), (-8, -3.8f), (-3, -4.6f), (3, -2.4f), (7.5f, -4), (2, -4.6f), (-4, -3)],
    ];

    /// <summary>
    /// The same sway runs at three tempos: a round takes 0.4 seconds on coming, 1 second in the
    /// calm whirl and 0.45 in the laugh, and the faster two swing wider, 0.24 against 0.14. Rounds
    /// are whole numbers, so the calm clip can loop without a jump.
    /// </summary>
    private static readonly AnimatorMachine _machine = new()
    {
        Parameters = [Parameter.Trigger(MenuTouchableObject.Tap)],
        States =
        [
            new("Come", new Clip("come", 0.8f,
            [
                .. Whirl(seconds: 0.8f, rounds: 2, way: 0.24f),
                Clip.Scale("all", (0, 0.05f), (0.5f, 1.12f), (0.8f, 1)),
                Clip.Show("mouth", (0, "open")),
            ]) { SkipsBlend = true })
            {
                Transitions = [new("Whirl")],
            },
            new("Whirl", new Clip("whirl", 4,
            [
                .. Whirl(seconds: 4, rounds: 4, way: 0.14f),
                Clip.Show("eyes", (0, "open"), (2.2f, "laugh"), (3.3f, "open")),
                Clip.Show("mouth", (0, "smile"), (1.9f, "open"), (3.6f, "smile")),
            ]) { Loops = true }),
            new("Laugh", new Clip("laugh", 1.8f,
            [
                .. Whirl(seconds: 1.8f, rounds: 4, way: 0.24f),
                Clip.Lift("whirlwind",
                    (0, 0.1f), (0.2f, 0.6f), Key.Corner(0.42f, 0), (0.65f, 0.5f), Key.Corner(0.9f, 0), (1.12f, 0.3f), (1.35f, 0)),
                Clip.Show("eyes", (0, "laugh")),
                Clip.Show("mouth", (0, "open")),
            ]))
            {
                // Back to the calm whirl and not to Come, which would make it grow from nothing
                // again.
                Transitions = [new("Whirl")],
            },
            MagicFigures.Goes("all"),
        ],
        FromAny = [new("Laugh", MenuTouchableObject.Tap) { Blend = 0.06f }],
    };

    public static SceneObject Make()
    {
        var figure = Content.Figure("magic_school/whirlwind", Size);
        figure.Name = "whirlwind";
        var dust = new SceneObject("Dust", Dust());
        // With -2 here and -1 on the dust, the shadow lies under the dust.
        var shadow = new SpriteRenderer { Sprite = Content.Art("magic_school/floor-shadow"), Order = -2 };
        var all = new SceneObject("all", new SceneObject("shadow", shadow), dust, figure);
        // Wider circles take longer: a radius of 3.1 gives 2.43 seconds a turn, 1.3 gives 1.89.
        // The start moves on by 0.38 of a turn with each thing and wraps at 1, so the first four
        // begin at 0, 0.38, 0.76 and 0.14 and do not bunch together.
        for (var i = 0; i < _carried.Length; i++)
        {
            var (picture, color, height, radius, size) = _carried[i];
            var thing = all.Add("Carried", at: (0, height),
                new SpriteRenderer { Sprite = Content.Art($"magic_school/{picture}"), Color = Color.Parse(color) },
                new OrbitMotion { _radius = radius, _seconds = 1.5f + radius * 0.3f, _turn = i * 0.38f % 1 });
            thing.Transform.Scale = (size, size, 1);
        }

        var group = new SortingGroup();
        var whirlwind = new SceneObject("Whirlwind", group, all);
        var magic = new SceneObject("Whirlwind's way", whirlwind);
        // Hung from the outermost object, so the leaves blow across the picture and do not travel
        // with the whirlwind.
        var leaves = magic.Add("Leaves", Leaves());
        var animator = whirlwind.Add(new Animator(_machine));
        var way = magic.Add(new MenuHurricane
        {
            _hurricane = whirlwind,
            _sortingGroup = group,
            _animator = animator,
            _initialDelay = 0.6f,
            _duration = 15,
            _disableCallDelay = MagicFigures.LeaveDelay,
            _pathLines = [.. _paths.Select(path => magic.AddPath(path))],
            particles = [dust.Get<ParticleEmitter>()!, leaves.Get<ParticleEmitter>()!],
        });
        figure.Add(new CircleCollider { Radius = 2.3f, Offset = (0, 3.6f) });
        way.TornadoStart.Add(() => MagicSounds.Play(MagicSounds.WhirlwindComes));
        // Here the animator is set directly and the component is not told of the touch, so the
        // whirlwind keeps to its way while it laughs.
        figure.Answers(() =>
        {
            animator.Set(MenuTouchableObject.Tap);
            MagicSounds.Play(MagicSounds.WhirlwindLaugh);
        });
        return magic;
    }

    /// <summary>From the foot up, each band swings a little later than the one below. The face goes with the widest.</summary>
    public static IEnumerable<ClipItem> Whirl(float seconds, int rounds, float way)
    {
        for (var band = 1; band <= Bands; band++)
            yield return Clip.Move($"band-{band}", Swing(band));
        // Face and arms take the swing of the last band, so they stay in place on it.
        foreach (var part in (string[])["face", "arm-left", "arm-right"])
            yield return Clip.Move(part, Swing(Bands));

        // Each band lags 0.13 of a round behind the one below, so the seventh is 0.91 behind the
        // start. Height gets 0.3 of the way, which flattens the circle into an ellipse as if seen
        // from the side. Four rounds in 4 seconds make 65 keys, 0.0625 seconds apart, and the last
        // equals the first. As a divisor, rounds must be at least 1.
        Key[] Swing(int band) => [.. Enumerable.Range(0, rounds * KeysARound + 1).Select(i =>
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * ((float)i / KeysARound - band * 0.13f));
            return new Key(seconds * i / (rounds * KeysARound), sin * way, cos * way * 0.3f, Interpolation.Linear);
        })];
    }

    /// <summary>
    /// Puffs grow to three times their first size while they fade, so they thin out instead of
    /// vanishing at once.
    /// </summary>
    private static ParticleEmitter Dust() => new()
    {
        Sprites = [Content.Art("shared/puff")],
        Order = -1,
        Rate = 14,
        Shape = new BoxShape { Size = (1.2f, 0.2f) },
        Life = (0.5f, 0.9f),
        Size = (0.4f, 0.7f),
        Velocity = ((-1.6f, 1.6f), (0.2f, 0.7f)),
        StartColor = Color.Parse("#f4ecff").WithAlpha(0.6f),
        SizeOverLife = Curve.Line((0, 0.5f), (1, 1.5f)),
        ColorOverLife = new Gradient { Alphas = [(0, 0.9f), (1, 0)] },
    };

    /// <summary>
    /// The box is about as large as the picture, so leaves appear all over it, growing from 0 and
    /// shrinking back to hide where they start and end. At 3 to 6 units a second for 2.4 to 3.6
    /// seconds, a leaf drifts between 7.2 and 21.6 to the right. The curve for the height changes
    /// its sign, which makes them bob. Nine a second with that life keep about 27 in the air.
    /// </summary>
    public static ParticleEmitter Leaves() => new()
    {
        Sprites = [Content.Art("magic_school/leaf")],
        Order = MagicFigures.InAir,
        Rate = 9,
        Shape = new BoxShape { Size = (24, 11) },
        Life = (2.4f, 3.6f),
        Size = (0.5f, 0.85f),
        Turn = (0, 360),
        Spin = (-260, 260),
        Velocity = new() { X = (3, 6), Y = Curve.Through((0, 1), (0.25f, 2.2f), (0.5f, -1.6f), (0.75f, 1.8f), (1, -1)) },
        StartColor = new Gradient(
            (0, Color.Parse("#7fc94e")), (0.35f, Color.Parse("#ffc83a")), (0.7f, Color.Parse("#ff9d4d")), (1, Color.Parse("#f2645a"))),
        SizeOverLife = Curve.Through((0, 0), (0.15f, 1), (0.85f, 1), (1, 0)),
    };
}
