/*
 * Builds the things that fly by in the sky, and the moving layer that carries them. Each
 * FlyingThing holds a sound, a looping Flight clip and a short Answer clip, and its Make is given
 * the picture to move. AsTemplates pairs each with its picture, and AddTo hands these templates to
 * a pool on an object that drifts inside a parallax layer. Clips find their parts by name, so the
 * names given in MakeFlock and MakeKite must match those in the clips.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>An airship, a balloon, a kite, a paper plane and wild geese, which fly by between the coasts and the sun.</summary>
internal static class FlyingScenery
{
    /// <summary>
    /// The clips look for this name, and MakeKite gives it to the figure.
    /// </summary>
    private const string Kite = "kite";

    /// <summary>How far the kite's nose, at which it hangs, is from its middle.</summary>
    private const float KiteNose = 1.5f;

    /// <summary>The share of the camera's way that they move along.</summary>
    private const float Share = 0.72f;

    private const float Height = 1.75f;

    /// <summary>
    /// The index of a place numbers its goose, both in MakeFlock and in the hops. The places run
    /// from front to back, so the hop does too. This array must stay above _flock, whose
    /// initializer reads it.
    /// </summary>
    private static readonly Vector2[] _geese = [(1.7f, 0), (0.5f, 0.65f), (0.4f, -0.6f), (-0.9f, 1.1f), (-1, -1.05f)];

    private static readonly Clip _flaps = new("flaps", 4.8f,
        Clip.Turn("wing*", Clip.ToAndFro(4.8f, 7, 8, -55)),
        Clip.Lift(Clip.Middle, Clip.ToAndFro(4.8f, 2, 0, 0.06f)))
    { Loops = true, StaggersStart = true };

    /// <summary>
    /// The propeller makes 14 whole turns in 12 seconds at an even speed, so it neither slows down
    /// nor jumps where the loop starts again. Flight moves the whole and Answer turns the middle,
    /// so the two do not write to the same part.
    /// </summary>
    private static readonly FlyingThing _airship = new("airship-toot")
    {
        Flight = new Clip("flies", 12,
            Clip.Move(Clip.Whole, (0, -0.3f, -0.2f), (4.5f, 0.15f, 0.22f), (6.5f, 0.3f, 0.12f), (12, -0.3f, -0.2f)),
            Clip.Turn("propeller", Key.Linear(0, 0), (12, -360 * 14)),
            Clip.Turn("flag", Clip.ToAndFro(12, 14, -9, 7)))
        { Loops = true },
        Answer = new Clip("answers", 2,
            Clip.Turn("arm", (0, 0), (0.2f, 26), (0.45f, -8), (0.7f, 26), (0.95f, -8), (1.2f, 26), (1.6f, 0)),
            Clip.Lift("captain", (0, 0), (0.2f, 0.14f), (1.5f, 0.14f), (2, 0)),
            Clip.Scale("eyes", (0, 1, 1), (0.3f, 1, 0.15f), (0.45f, 1, 1), (1, 1, 0.15f), (1.15f, 1, 1)),
            Clip.Turn(Clip.Middle, (0, 0), (0.3f, 7), (0.8f, -5), (1.3f, 3), (2, 0))),
    };

    /// <summary>
    /// The answer squashes the balloon to 0.92 as it dips by 0.1, then stretches it to 1.07 on its
    /// way up to 0.9. It sinks back by 2.6 seconds, the end of the clip.
    /// </summary>
    private static readonly FlyingThing _balloon = new("balloon-puff")
    {
        Flight = new Clip("flies", 10,
            Clip.Lift(Clip.Whole, Clip.ToAndFro(10, 1, -0.25f, 0.25f)),
            Clip.Turn("basket", Clip.ToAndFro(10, 3, -4, 4)))
        { Loops = true },
        Answer = new Clip("answers", 2.6f,
            Clip.Stretch(Clip.Middle, (0, 1), (0.25f, 0.92f), (0.6f, 1.07f), (1.1f, 1), (2.6f, 1)),
            Clip.Lift(Clip.Middle, (0, 0), (0.25f, -0.1f), (1.1f, 0.9f), (2.6f, 0)),
            Clip.Turn("arm", (0, 0), (0.3f, 24), (0.6f, -12), (0.9f, 24), (1.2f, -12), (1.5f, 24), (2, 0)),
            Clip.Scale("eyes", (0, 1, 1), (0.4f, 1, 0.15f), (0.55f, 1, 1))),
    };

    /// <summary>
    /// The somersault ends at 360 degrees, which looks the same as 0, so the kite is upright again
    /// without turning back.
    /// </summary>
    private static readonly FlyingThing _kite = new("kite-flap")
    {
        Flight = new Clip("flies", 9,
            Clip.Move(Kite, (0, -0.35f, 0.25f), (2.5f, 0, -0.05f), (4.5f, 0.35f, 0.3f), (7, 0.1f, -0.1f), (9, -0.35f, 0.25f)),
            Clip.Turn(Kite, Clip.ToAndFro(9, 3, -5, 8)),
            Clip.Turn("tail-a", Clip.ToAndFro(9, 11, -12, 12)),
            Clip.Turn("tail-b", Clip.ToAndFro(9, 13, 12, -12)),
            Clip.Turn("tail-c", Clip.ToAndFro(9, 12, -9, 12)))
        { Loops = true },
        Answer = new Clip("answers", 1.7f,
            Clip.Turn(Kite, (0, 0), (1.3f, 360), (1.7f, 360)),
            Clip.Move("pupil", (0, 0, 0), (0.2f, 0.03f, 0.03f), (0.7f, -0.03f, -0.02f), (1.4f, 0, 0))),
    };

    /// <summary>
    /// The answer is a looping 1.2 units high. Turn and path both take 1.1 seconds: at 0.28 the
    /// plane is at the right of the circle and has turned about 92 degrees, at 0.55 it is at the
    /// top with 180.
    /// </summary>
    private static readonly FlyingThing _paperPlane = new("plane-swish")
    {
        Flight = new Clip("flies", 8,
            Clip.Move(Clip.Whole, (0, -0.5f, 0.25f), (1.4f, 0, -0.2f), (3, 0.5f, 0.3f), (8, -0.5f, 0.25f)),
            Clip.Turn(Clip.Whole, (0, -6), (0.7f, -14), (2.2f, 14), (4, 4), (8, -6)))
        { Loops = true },
        Answer = new Clip("answers", 1.3f,
            Clip.Turn(Clip.Middle, Key.Linear(0, 0), (1.1f, 360), (1.3f, 360)),
            Clip.Move(Clip.Middle, (0, 0, 0), (0.28f, 0.7f, 0.6f), (0.55f, 0, 1.2f), (0.83f, -0.7f, 0.6f), (1.1f, 0, 0))),
    };

    /// <summary>
    /// Each goose hops 0.09 seconds after the one before. The fifth starts at 0.36 and lands at
    /// 1.26, within the clip's 1.4 seconds. A sixth would still fit, but a seventh would land at
    /// 1.44, after the end.
    /// </summary>
    private static readonly FlyingThing _flock = new("goose-honk")
    {
        Flight = new Clip("flies", 9, Clip.Move(Clip.Whole, (0, -0.2f, -0.15f), (3.5f, 0.1f, 0.2f), (5, 0.25f, 0.1f), (9, -0.2f, -0.15f)))
        { Loops = true },
        Answer = new Clip("answers", 1.4f, [.. _geese.Select(static (_, i) => HopOf(i, at: i * 0.09f))]),
    };

    /// <summary>
    /// Two nested objects keep the motions apart: the outer one is tied to the camera, the inner
    /// one drifts on its own.
    /// </summary>
    public static void AddTo(SceneObject root, Transform camera) => root
        .Add("High up", at: (0, Height, SeaSky.Depth), new LinkPositionParallax { target = camera, xValue = Share, yValue = 0.5f })
        .Add("Flying by", new InfinityMoving { xSpeed = 0.15f }, new FinishExit(), new PoolingSew
        {
            _templates = AsTemplates(),
            count = 4,
            interval = 22,
        });

    /// <summary>
    /// Only the kite names a body, because its picture also holds the thread.
    /// </summary>
    public static Template[] AsTemplates() =>
    [
        new("Airship", static () => _airship.Make(Content.Figure("airship", 0.65f))),
        new("Balloon", static () => _balloon.Make(Content.Figure("hot-air-balloon", 0.68f))),
        new("Kite", static () => _kite.Make(MakeKite(out var kite), body: kite)),
        new("Paper plane", static () => _paperPlane.Make(Content.Figure("paper-plane"))),
        new("Geese", static () => _flock.Make(MakeFlock())),
    ];

    private static ClipItem HopOf(int goose, float at) => Clip.Lift($"goose-{goose}", (at, 0), (at + 0.25f, 0.45f), (at + 0.9f, 0));

    private static SceneObject MakeFlock()
    {
        var flock = new SceneObject("Flock");
        foreach (var (i, place) in _geese.Index())
        {
            // The outer object has the place and the name by which HopOf lifts it. The figure
            // inside plays its own flapping clip, so hop and flap do not disturb each other.
            var goose = flock.Add($"goose-{i}", at: place).Add(Content.Figure("goose", 0.62f));
            goose.Add(new ClipPlayer { First = _flaps });
        }
        return flock;
    }

    /// <summary>Somebody on a far coast holds its thread.</summary>
    private static SceneObject MakeKite(out SceneObject kite)
    {
        kite = Content.Figure("kite-fish", 0.8f);
        kite.Name = Kite;
        // The kite is itself a point of the line, so the thread's upper end belongs to the object
        // that the clips move.
        kite.Add(new CurvedLinePoint());
        var picture = new SceneObject("Kite and thread",
            new LineRenderer { Width = 0.03f, Color = Color.Parse("#fff6e3"), Order = -1 },
            new CurvedLineRenderer(),
            new CurvedLineWidthManager { _targetWidth = 0.05f },
            new KiteThread { _kite = kite.Transform });
        // The kite goes in before the other points, so the points are in order from its nose down
        // to (9.5, -11).
        picture.Add(kite, at: (KiteNose, 0));
        foreach (var place in (Vector2[])[(2.9f, -2.4f), (5.6f, -5.4f), (9.5f, -11)])
            picture.Add("Point", at: place, new CurvedLinePoint());
        return picture;
    }
}
