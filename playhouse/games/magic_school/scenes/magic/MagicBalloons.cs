/*
 * Makes nine balloons that rise from fixed places to the same height and burst when tapped. Make
 * works out how far each has to rise, and Balloon puts together the tinted figure, the stars, the
 * collider and the touchable object that moves it. All of them use one description of states,
 * _machine, but each has its own Animator.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>Balloons in many shapes that rise through the picture.</summary>
internal static class MagicBalloons
{
    private const float Size = 1.05f;

    /// <summary>The height at which they burst by themselves, all of them still seen.</summary>
    private const float Top = 4.6f;

    /// <summary>They rise in lanes. Some fill within the picture, the others come from below.</summary>
    private static readonly (string Shape, string Color, Vector2 Place)[] _balloons =
    [
        ("heart", "#f2645a", (-9.2f, -1.4f)),
        ("round", "#55b6ee", (-6.9f, -6.8f)),
        ("star", "#ffc83a", (-4.6f, -3.6f)),
        ("flower", "#b07fe8", (-2.3f, 0.2f)),
        ("heart", "#ff8fb4", (0, -7.6f)),
        ("round", "#7fd06a", (2.3f, -2.6f)),
        ("star", "#ff9d4d", (4.6f, 0.6f)),
        ("flower", "#f2645a", (6.9f, -4.4f)),
        ("heart", "#a98be0", (9.2f, -1)),
    ];

    /// <summary>
    /// The tracks find their target by name, so "balloon" must be the name that Balloon gives to
    /// the figure. A tap leads to Pop from any state, without a blend, as the clip lasts only 0.16.
    /// </summary>
    private static readonly AnimatorMachine _machine = new()
    {
        Parameters = [Parameter.Trigger(MenuTouchableObject.Tap)],
        States =
        [
            new("Fill",
                new Clip("fill", 0.6f, Clip.Scale("balloon", (0, 0.05f), (0.38f, 1.14f), (0.5f, 0.96f), (0.6f, 1))) { SkipsBlend = true })
            {
                Transitions = [new("Sway")],
            },
            new("Sway", new Clip("sway", 2.8f,
                Clip.Turn("balloon", (0, -6), (1.4f, 6), (2.8f, -6)),
                Clip.Turn("string", (0, 10), (0.7f, -4), (1.4f, -10), (2.1f, 4), (2.8f, 10))) { Loops = true, StaggersStart = true }),
            new("Pop", new Clip("pop", 0.16f,
                Clip.Scale("balloon", (0, 1.15f), (0.08f, 1.3f), (0.16f, 0)),
                Clip.Fade("balloon", (0.04f, 1), (0.14f, 0))) { StaysAtEnd = true, SkipsBlend = true }),
            MagicFigures.Goes("balloon"),
        ],
        FromAny = [new("Pop", MenuTouchableObject.Tap) { Blend = 0 }],
    };

    public static SceneObject Make()
    {
        var balloons = new SceneObject("Balloons", new SortingGroup { Order = MagicFigures.InAir });
        // The way is longer for those that start lower: from -7.6 it is 12.2, from 0.6 only 4.
        foreach (var (shape, color, place) in _balloons)
            balloons.Add(Balloon(shape, Color.Parse(color), way: Top - place.Y), at: place);
        return balloons;
    }

    /// <summary>
    /// The time to rise is 0.5 to 0.75 for each unit of way, so 12.2 units take 6.1 to 9.15 and 4
    /// units take 2 to 3. Low and high balloons thus rise at a like pace.
    /// </summary>
    private static SceneObject Balloon(string shape, Color color, float way)
    {
        var figure = Content.Figure("magic_school/magic-balloon", Size).Tinted(color);
        figure.Name = "balloon";
        figure.Get<Figure>()!.Show($"skin.{shape}");
        var thing = new SceneObject($"Balloon {shape}", figure);
        var stars = thing.Add("Stars", Stars(color)).Get<ParticleEmitter>()!;
        // Its own SortingGroup keeps the parts of one balloon together when it overlaps another.
        var balloon = thing.Add(new MenuTouchableBalloon
        {
            _collider = figure.Add(new CircleCollider { Radius = 1.05f }),
            _sortingGroup = thing.Add(new SortingGroup()),
            _animator = thing.Add(new Animator(_machine)),
            _particles = [stars],
            _minMaxDistanceX = (-0.5f, 0.5f),
            _minMaxAnimationDurationX = (1.6f, 2.4f),
            _minMaxAnimationDurationY = new Vector2(0.5f, 0.75f) * way,
            _distanceY = way,
            _respawnDelay = 1.2f,
            _disableCallDelay = MagicFigures.LeaveDelay,
        });
        balloon._tapped.Add(() => MagicSounds.Play(MagicSounds.BalloonBurst));
        figure.Answers(balloon.OnTapAction);
        return thing;
    }

    /// <summary>
    /// Made anew for each balloon, since the gradient begins with that balloon's color. It is a
    /// single burst of 26 pieces, which reach full size after 15 percent of their life and shrink
    /// away from 70 percent on.
    /// </summary>
    private static ParticleEmitter Stars(Color color) => new()
    {
        Sprites = [Content.Art("shared/confetti"), Content.Art("shared/little-star")],
        Loops = false,
        Duration = 0.1f,
        Burst = 26,
        Shape = new RoundShape { Size = (1.6f, 1.6f) },
        Life = (0.7f, 1.1f),
        Speed = (2, 5.5f),
        Size = (0.5f, 1),
        Turn = (0, 360),
        Spin = (-400, 400),
        Force = (0, -7),
        StartColor = new Gradient((0, color), (0.45f, color), (0.5f, Bursts.Gold), (0.75f, Color.White)),
        SizeOverLife = Curve.Through((0, 0.5f), (0.15f, 1), (0.7f, 1), (1, 0)),
    };
}
