/*
 * Furnishes the hall with figures that react to touch. AddTo places each through its local
 * function Thing, which hides those that a door covers, and gives it a clip for the touch, a sound
 * and in most cases a second, smaller clip. The clips address parts of the drawings by name, with
 * a star for several at once. Crystal ball and clock need more: the ball changes its vision with
 * each touch, and the clock has a pendulum that swings by itself.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>Builds those who live in the hall. Each has a little secret that a touch brings out.</summary>
internal static class HallDecor
{
    private const float Floor = -2.12f;

    private static readonly float[] _lanterns = [-24.3f, -10.9f, -3.1f, 3.1f, 10.9f, 24.3f];

    /// <summary>
    /// The flame jumps at once and is calm by 0.7 seconds, while the lamp swings on until 1.4, ever
    /// less.
    /// </summary>
    private static readonly Clip _flare = new("flare", 1.4f,
        Clip.Scale("flame", (0, 1), (0.08f, 1.35f, 1.5f), (0.25f, 0.9f, 0.95f), (0.4f, 1.15f, 1.25f), (0.7f, 1)),
        Clip.Turn("lamp", (0, 0), (0.18f, 9), (0.5f, -7), (0.82f, 4), (1.12f, -2), (1.4f, 0)));

    private static readonly Clip _flicker = new("flicker", 0.9f,
        Clip.Scale("flame", (0, 1), (0.15f, 0.92f, 1.12f), (0.35f, 1.05f, 0.92f), (0.6f, 0.96f, 1.06f), (0.9f, 1)));

    /// <summary>
    /// The null key ends the wink, here and in the other clips that show something for a while.
    /// </summary>
    private static readonly Clip _wink = new("wink", 1.2f,
        Clip.Turn("picture", (0, 0), (0.15f, 5), (0.42f, -4), (0.7f, 2.5f), (0.95f, -1), (1.2f, 0)),
        Clip.Show("wink", (0.1f, "shut"), (0.55f, null)));

    private static readonly Clip _glance = new("glance", 0.5f, Clip.Show("wink", (0, "shut"), (0.2f, null)));

    /// <summary>
    /// The wings mirror each other and beat three times in 0.8 seconds; the head takes until 1.1 to
    /// come back.
    /// </summary>
    private static readonly Clip _hoot = new("hoot", 1.3f,
        Clip.Turn("head", (0, 0), (0.2f, 14), (0.7f, -12), (1.1f, 0)),
        Clip.Turn("wing-left", Clip.ToAndFro(0.8f, 3, 0, -32)),
        Clip.Turn("wing-right", Clip.ToAndFro(0.8f, 3, 0, 32)),
        Clip.Lift("body", (0, 0), (0.2f, 0.05f), (0.4f, 0), (0.6f, 0.05f), (0.8f, 0)),
        Clip.Show("lids", (0.02f, "shut"), (0.16f, null)));

    private static readonly Clip _blink = new("blink", 0.7f,
        Clip.Show("lids", (0, "shut"), (0.14f, null)),
        Clip.Turn("head", (0.1f, 0), (0.35f, 6), (0.7f, 0)));

    private static readonly Clip _peek = new("peek", 1.9f,
        Clip.Show("lids", (0.06f, "peek"), (1.4f, null)),
        Clip.Lift("head", (0, 0), (0.16f, 0.12f), (1.3f, 0.1f), (1.7f, 0)),
        Clip.Turn("tail", (0, 0), (0.25f, 24), (0.6f, -6), (0.95f, 18), (1.4f, 0)),
        Clip.Stretch("body", (0, 1), (0.12f, 0.95f), (0.3f, 1.03f), (0.5f, 1)));

    private static readonly Clip _breathe = new("breathe", 2.6f,
        Clip.Stretch("body", (0, 1), (1.2f, 1.045f), (2.6f, 1)),
        Clip.Lift("head", (0, 0), (1.2f, 0.02f), (2.6f, 0)));

    /// <summary>
    /// The mouse wags only between 0.4 and 1.35 seconds, while it is up, and is upright again
    /// before it goes down at 1.6. The long hand makes one full turn, so it ends where it was.
    /// </summary>
    private static readonly Clip _mouse = new("mouse", 2.2f,
        Clip.Lift("mouse", (0, 0), (0.22f, 0.62f), (0.32f, 0.54f), (0.42f, 0.58f), (1.6f, 0.58f), (1.9f, 0)),
        Clip.Turn("mouse", (0.4f, 0), (0.6f, 9), (0.85f, -9), (1.1f, 9), (1.35f, 0)),
        Clip.Turn("hand-long", (0, 0), (1.2f, -360)),
        Clip.Show("eyes", (0.05f, "shut"), (0.5f, null)));

    private static readonly Clip _blinkOfClock = new("clock blinks", 0.4f, Clip.Show("eyes", (0, "shut"), (0.16f, null)));

    /// <summary>
    /// The star in the name covers whichever vision is shown. Visions stay at size 0 until 0.12
    /// seconds and then spring out, so that the new one seems to rise from the ball.
    /// </summary>
    private static readonly Clip _shimmer = new("shimmer", 0.7f,
        Clip.Scale("ball", (0, 1), (0.09f, 0.94f), (0.24f, 1.07f), (0.42f, 0.98f), (0.6f, 1)),
        Clip.Scale("vision*", (0, 0), (0.12f, 0), (0.34f, 1.25f), (0.5f, 0.95f), (0.65f, 1)),
        Clip.Turn("vision*", (0.1f, -60), (0.45f, 8), (0.65f, 0)));

    /// <summary>
    /// The flower opens at 0.1 seconds and closes at 2.5, each time about when it is smallest (0.7
    /// and 0.8), which covers the change of picture.
    /// </summary>
    private static readonly Clip _bloom = new("bloom", 2.8f,
        Clip.Show("flower", (0.1f, "open"), (2.5f, null)),
        Clip.Scale("flower*", (0, 1), (0.09f, 0.7f), (0.24f, 1.2f), (0.38f, 0.95f), (0.5f, 1), (2.4f, 1), (2.5f, 0.8f), (2.7f, 1)),
        Clip.Turn("stem", (0, 0), (0.4f, 9), (0.9f, -9), (1.4f, 8), (1.9f, -5), (2.4f, 0)),
        Clip.Turn("leaf-left", (0, 0), (0.4f, -10), (0.9f, 6), (1.4f, -8), (2, 0)),
        Clip.Turn("leaf-right", (0, 0), (0.4f, 10), (0.9f, -6), (1.4f, 8), (2, 0)));

    private static readonly Clip _sway = new("sway", 2, Clip.Turn("stem", (0, 0), (0.5f, 4), (1.3f, -4), (2, 0)));

    /// <param name="doors">Whatever would stand before one of them makes way.</param>
    public static void AddTo(SceneObject room, HallDoor[] doors)
    {
        foreach (var x in _lanterns)
            Thing("lantern", (x, 1.7f)).WithTouchReaction(_flare, "hall-flame", _flicker);
        Thing("portrait-frog", (-25.52f, 3)).WithTouchReaction(_wink, "hall-wink", _glance);
        Thing("portrait-bear", (-9.25f, 3.2f)).WithTouchReaction(_wink, "hall-wink", _glance);
        Thing("portrait-cat", (25.52f, 3)).WithTouchReaction(_wink, "hall-wink", _glance);
        Thing("plant", (-25.55f, Floor)).WithTouchReaction(_bloom, "hall-flower", _sway);
        Thing("plant", (25.55f, Floor)).WithTouchReaction(_bloom, "hall-flower", _sway);
        Thing("cat", (-17.5f, -0.92f)).WithTouchReaction(_peek, "hall-purr", _breathe);
        Thing("owl", (17, 0)).WithTouchReaction(_hoot, "hall-hoot", _blink);
        AddBall(Thing("ball", (-9.25f, Floor)));
        AddClock(Thing("clock", (9, Floor)));

        // A covered thing is still made and returned, only inactive, so that callers can add
        // reactions without asking. Only its x counts, not its height, and this is decided once,
        // when the hall is built.
        SceneObject Thing(string name, Vector2 at)
        {
            var thing = room.Add(Content.Figure($"hall-{name}"), at: at);
            thing.Active = !Array.Exists(doors, door => door.Covers(at.X));
            return thing;
        }
    }

    /// <summary>It shows something else each time.</summary>
    private static void AddBall(SceneObject ball)
    {
        string[] visions = ["vision.star", "vision.heart", "vision.moon", "vision.flower"];
        // The counter is captured by the reaction below and lives as long as the ball. It moves on
        // before it is used, so the first touch shows the heart, then come moon and flower, and at
        // 4 % 4 = 0 the star.
        var (figure, shown) = (ball.Get<Figure>()!, 0);
        // WithTouchReaction must come first, as it adds the TouchReaction that is fetched here.
        ball.WithTouchReaction(_shimmer, "hall-vision").Get<TouchReaction>()!._reaction = () =>
            figure.Show(visions[shown = (shown + 1) % visions.Length]);
    }

    private static void AddClock(SceneObject clock)
    {
        clock.WithTouchReaction(_mouse, "hall-mouse", _blinkOfClock);
        clock.Get<Figure>()!.Part("pendulum").Add(new Pendulum());
    }

    private sealed class Pendulum : Component
    {
        /// <summary>
        /// From one side to the other; there and back takes 2.2 seconds.
        /// </summary>
        private const float Seconds = 1.1f;
        private const float Angle = 9;

        /// <summary>
        /// Taken from the clock rather than added up, so uneven frames cause no drift. At 0 seconds
        /// it hangs straight, at 0.55 it is at 9 degrees, at 1.1 straight again and at 1.65 at -9.
        /// </summary>
        protected override void OnFrame() => Transform.Angle = MathF.Sin((float)Clock.Time * MathF.PI / Seconds) * Angle;
    }
}
