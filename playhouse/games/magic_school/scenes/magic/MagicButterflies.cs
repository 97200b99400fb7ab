/*
 * Builds seven butterflies that share one drawing and one state machine and differ in wings, dust
 * color and place. Make walks the table, and Butterfly puts the figure and its trail of dust in a
 * body, which a MenuTouchableButterfly gets together with the paths. A touch on the figure calls
 * OnTapAction, and _tapped plays the sound. The clips look for parts named "left", "right" and
 * "butterfly", so the figure has to keep that last name.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>Butterflies of several colors that fly about the whole picture and leave a little dust.</summary>
internal static class MagicButterflies
{
    private const float Size = 1.05f;

    /// <summary>Each flies around its place.</summary>
    private static readonly (string Wings, Color Dust, Vector2 Place)[] _butterflies =
    [
        ("rose", Color.Parse("#ffb3cb"), (-7.2f, 1.2f)),
        ("sky", Color.Parse("#b5e4fb"), (-3.4f, 3)),
        ("sun", Color.Parse("#ffe48a"), (0.4f, 1)),
        ("mint", Color.Parse("#a5f0d8"), (3.8f, 2.8f)),
        ("violet", Color.Parse("#d9c2fb"), (7.2f, 0.8f)),
        ("rose", Color.Parse("#ffb3cb"), (4.6f, -2.2f)),
        ("sky", Color.Parse("#b5e4fb"), (-4.8f, -2)),
    ];

    /// <summary>
    /// Points are offsets from a butterfly's own place, since the lines are added below it. They
    /// stay within 2.8 to the side and 2 up or down, so the butterfly at (7.2, 0.8) gets no point
    /// beyond x = 10 or outside -1.2 to 2.8 in height.
    /// </summary>
    private static readonly Vector2[][] _paths =
    [
        [(0, -1.6f), (-1.8f, -0.4f), (-2.4f, 1.4f), (-0.6f, 2), (1.2f, 0.9f), (2.6f, -0.4f), (2, -2), (0, -1.8f), (-2, -1), (-2.6f, 0.8f),
            (-1, 1.9f), (1, 1.2f), (2.6f, 1.8f), (2.8f, 0), (1, -1.4f), (-1.2f, -1.9f), (-2.4f, -0.6f), (-1.2f, 1), (0.6f, 1.8f)],
        [(1.6f, -1.4f), (2.6f, 0.2f), (1.8f, 1.8f), (0, 1.4f), (-1, -0.2f), (-2.6f, -0.9f), (-2.8f, 0.9f), (-1.2f, 1.9f), (0.8f, 1),
            (1.6f, -0.9f), (0.2f, -2), (-1.8f, -1.6f), (-2.4f, 0.2f), (-0.8f, 1.4f), (1.4f, 1.9f), (2.8f, 0.8f), (2, -1), (0, -1.6f)],
        [(-1.8f, -1.2f), (-2.6f, 0.6f), (-1.4f, 1.9f), (0.2f, 0.8f), (1.8f, -0.4f), (2.8f, 1), (1.6f, 2), (-0.2f, 1.2f), (-1, -0.8f),
            (-2.6f, -1.6f), (-2.8f, 0.2f), (-1, 1), (0.8f, -0.2f), (1, -1.8f), (2.6f, -1.2f), (2.4f, 0.8f), (0.4f, 1.9f), (-1.4f, 1.2f)],
    ];

    /// <summary>
    /// A tap more than doubles the beat, from 0.46 to 0.18 seconds a stroke. Flutter has no
    /// transition of its own, so the machine does not lead back to Fly.
    /// </summary>
    private static readonly AnimatorMachine _machine = new()
    {
        Parameters = [Parameter.Trigger(MenuTouchableObject.Tap)],
        States =
        [
            new("Fly", Flapping("fly", seconds: 0.46f, folded: 0.4f)),
            new("Flutter", Flapping("flutter", seconds: 0.18f, folded: 0.45f)),
            MagicFigures.Goes("butterfly"),
        ],
        FromAny = [new("Flutter", MenuTouchableObject.Tap)],
    };

    public static SceneObject Make()
    {
        var butterflies = new SceneObject("Butterflies", new SortingGroup { Order = MagicFigures.InAir });
        foreach (var (wings, dust, place) in _butterflies)
            butterflies.Add(Butterfly(wings, dust), at: place);
        return butterflies;
    }

    /// <summary>
    /// The paths are added to the outer object and not to the body, so they stay where they are
    /// when the body moves. The initializer is evaluated before the outer Add, so animator and
    /// paths are in place when the butterfly component joins them.
    /// </summary>
    private static SceneObject Butterfly(string wings, Color dust)
    {
        var figure = Content.Figure("magic_school/butterfly", Size);
        figure.Name = "butterfly";
        // The name is put together from the table, so a new color of wings needs a part "wing."
        // with that name in the drawing.
        figure.Get<Figure>()!.Show($"wing.{wings}");
        var group = new SortingGroup();
        var body = new SceneObject("Body", group, new SceneObject("Dust", Dust(dust)), figure);
        // Of the two emitters only this one goes to the component, for it is a burst. The trail
        // beside it loops by itself.
        var cloud = body.Add("Cloud", Dust(dust, burst: 16)).Get<ParticleEmitter>()!;

        var thing = new SceneObject($"Butterfly {wings}", body);
        var butterfly = thing.Add(new MenuTouchableButterfly
        {
            _butterflyBody = body,
            _collider = figure.Add(new CircleCollider { Radius = 1.15f }),
            _sortingGroup = group,
            _animator = thing.Add(new Animator(_machine)),
            _particles = [cloud],
            _pathLines = [.. _paths.Select(path => thing.AddPath(path))],
            _animationDuration = 16,
            _onTapDistanceMultiplier = 60,
            _disableCallDelay = MagicFigures.LeaveDelay,
        });
        butterfly._tapped.Add(() => MagicSounds.Play(MagicSounds.ButterflyOff));
        figure.Answers(butterfly.OnTapAction);
        return thing;
    }

    /// <summary>
    /// Wings fold in the first 40 percent of the stroke and open more slowly in the rest: at 0.46
    /// seconds they are narrowest after 0.184. Both wings and the body share these times, and first
    /// and last keys agree, so the loop closes without a jerk.
    /// </summary>
    private static Clip Flapping(string name, float seconds, float folded) => new(name, seconds,
        Clip.Scale("left", (0, 1, 1), (seconds * 0.4f, folded, 1.02f), (seconds, 1, 1)),
        Clip.Scale("right", (0, 1, 1), (seconds * 0.4f, folded, 1.02f), (seconds, 1, 1)),
        Clip.Scale("butterfly", (0, 1), (seconds * 0.4f, 1.06f), (seconds, 1)))
    { Loops = true, StaggersStart = true };

    /// <summary>
    /// The burst decides between two kinds of dust. At 0 it loops, gives 2.5 grains per unit and
    /// lets them drift at 0.2; at 16 it fires once, with no rate, and throws them out at 1 to 3.
    /// </summary>
    private static ParticleEmitter Dust(Color color, int burst = 0) => new()
    {
        Sprites = [Content.Art("shared/twinkle"), Content.Art("shared/spark")],
        Loops = burst == 0,
        Burst = burst,
        RatePerUnit = burst == 0 ? 2.5f : 0,
        Shape = new RoundShape { Size = (0.6f, 0.6f) },
        Life = (0.6f, 1.1f),
        Speed = burst == 0 ? 0.2f : (1, 3),
        Size = (0.3f, 0.6f),
        StartColor = (color, Color.White),
        Force = (0, -0.8f),
        SizeOverLife = Curve.Through((0, 0), (0.2f, 1), (1, 0)),
    };
}
