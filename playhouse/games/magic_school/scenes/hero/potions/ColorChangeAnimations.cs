/*
 * Builds the color potion from several clips: Tickles as the lead-in, one splash for each of paw,
 * tail and belly, and Admires with the mirror. The splashes and Admires go through the longer
 * Splash method, which adds the shared hop, the burst of paint and the startled face to the lines
 * they bring. Tickles leaves the raccoon squashed to 0.86, and Splash begins at that same value,
 * so the hop springs out of it. AddProps has to put the paint and the mirror on the figure for
 * these clips to switch on.
 */
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.MagicSchool.HeroClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.MagicSchool;

/// <summary>The raccoon takes on one color after another, and admires itself in a mirror.</summary>
internal static class ColorChangeAnimations
{
    private const string Paint = "potion-paint";
    private const string Mirror = "potion-mirror";

    /// <summary>How far the arm that holds the mirror is stretched.</summary>
    private const float ArmLength = 1.3f;

    /// <summary>
    /// The last Stretch key, 0.86, is also the first one in Splash; change both or the body jumps
    /// between the clips. The trembling ends at 0.66, just short of the clip's end.
    /// </summary>
    public static Clip Tickles { get; } = Act("color-tickles", 0.7f,
    [
        Move(Whole, ToAndFro(0.66f, 6, (-0.006f, 0), (0.006f, 0))),
        Stretch(Whole, (0, 1), (0.55f, 0.9f), (0.7f, 0.86f)),
        .. Arms((0, 0), (0.3f, -20), (0.7f, -30)),
        .. Ears(ToAndFro(0.66f, 4, 0, 20)),
        Lids((0.35f, "closed")),
        Mouth((0.1f, "open")),
        ElementReaction.Say(0.05f, HeroSoundType.Potions_BunnyEarsGrow),
    ]);

    /// <summary>It looks at its paw, at its tail, at its belly.</summary>
    public static Clip[] Splashes { get; } =
    [
        Splash("color-paw",
        [
            Turn("arm-right", (0, 60), (0.3f, 112), (0.8f, 104)), Turn("arm-left", (0, -60), (0.3f, -20)),
            Turn("head", (0, 0), (0.3f, -8), (0.8f, -8)), Gaze((0.1f, 0, 0), (0.25f, 1.4f, -0.2f)),
        ]),
        Splash("color-tail",
        [
            Turn("tail", (0, 0), (0.3f, 16), (0.45f, 8), (0.6f, 16), (0.8f, 10)), .. Arms((0, 70), (0.3f, 30), (0.8f, 24)),
            Turn("head", (0, 0), (0.3f, 9), (0.8f, 9)), Gaze((0.1f, 0, 0), (0.25f, -1.4f, -0.6f)),
        ]),
        Splash("color-belly",
        [
            .. Arms((0, 70), (0.3f, -26), (0.8f, -30)),
            Lift("head", (0, 0), (0.3f, -0.02f), (0.8f, -0.02f)), Gaze((0.1f, 0, 0), (0.25f, 0, -1.4f)),
        ]),
    ];

    /// <summary>
    /// Unlike the shorter splashes, which end with the arms still raised or lowered, this one
    /// brings arms, head and gaze back to rest by 2.2. The right arm is stretched to ArmLength by
    /// 0.4 and holds it until 1.95, when the mirror starts to shrink. The mirror's shape is made
    /// for that length, so use the constant in both places.
    /// </summary>
    public static Clip Admires { get; } = Splash("color-mirror", 2.3f,
        Switch(Mirror, (0.3f, true), (2.1f, false)),
        Scale(Mirror, (0.3f, 0), (0.45f, 1.15f), (0.58f, 1), (1.95f, 1), (2.1f, 0)),
        Turn("arm-right", (0, 60), (0.4f, 80), (1, 76), (1.5f, 84), (1.9f, 78), (2.2f, 0)),
        Scale("arm-right", (0.1f, 1), (0.4f, 1, ArmLength), (1.95f, 1, ArmLength), (2.2f, 1)),
        Turn("arm-left", (0, -60), (0.4f, 0), (0.8f, -124), (1.8f, -118), (2.2f, 0)),
        Turn("head", (0, 0), (0.4f, -8), (0.9f, -2), (1.3f, -12), (1.8f, -6), (2.2f, 0)),
        Gaze((0.1f, 0, 0), (0.4f, 1.4f, 0.2f), (1.9f, 1.4f, 0.2f), (2.1f, 0, 0)),
        Lids((0, "open"), (1, "half"), (1.7f, "open")));

    /// <summary>
    /// Both props carry their own sound, so the splashes and Admires have no Say line for it. Call
    /// it once for a raccoon; existing props are not looked for.
    /// </summary>
    public static void AddProps(Figure raccoon)
    {
        // The whole burst is thrown from the rim of a hollow shape around the raccoon. A drop
        // lives 0.7 at most, and Splash keeps the paint on for 0.76, so the drops are gone before
        // it is switched off. With a longer life they would be cut off in flight.
        var paint = raccoon.SceneObject.Add(Paint, new ParticleEmitter
        {
            Sprites = [Content.Art("magic_school/potion-paint-drop")],
            InWorld = false,
            Loops = false,
            Burst = 30,
            Duration = 0.1f,
            Life = (0.45f, 0.7f),
            Shape = new RoundShape { Size = (3.4f, 4.6f), IsHollow = true },
            Speed = (2, 5),
            Size = (0.8f, 1.8f),
            Turn = (0, 360),
            Force = (0, -9),
            StartColor = new Gradient((0, Color.Parse("#f2645a")), (0.2f, Color.Parse("#ff9d4d")), (0.4f, Color.Parse("#ffd34e")),
                (0.6f, Color.Parse("#6fd3b5")), (0.8f, Color.Parse("#5fb4e0")), (1, Color.Parse("#a98be0"))),
            SizeOverLife = Curve.Line((0, 1), (1, 0.2f)),
        });
        paint.AddSound("magic_school/potions-color-change");
        paint.Active = false;
        var mirror = Wear(raccoon, "arm-right", Mirror, "potion-mirror", at: (0.42f, -1.1f));
        mirror.AddSound("magic_school/potions-admire");
        // Balances the raised arm: while the mirror is held up the arm stands at about 80, and 80
        // - 100 leaves only -20. The quarter turn, roughly, also lays the mirror's x axis along
        // the length of the arm, which is why the scale below corrects x and not y: 1 / 1.3 is
        // about 0.77.
        mirror.Transform.Angle = -100;
        // It keeps its shape while the arm is stretched.
        mirror.Transform.Scale = (1 / ArmLength, 1, 1);
    }

    /// <summary>
    /// Gives the short splashes their common length of 0.8, which leaves just enough time for the
    /// paint to go off at 0.76.
    /// </summary>
    private static Clip Splash(string name, params ReadOnlySpan<ClipItem> lines) => Splash(name, 0.8f, lines);

    /// <summary>
    /// The paint goes off before the clip ends, so the next splash can switch it on afresh. The eye
    /// keys depend on the length: 0.8 puts the third at 0.6, and 2.3 puts it at 2.1. A length below
    /// 0.76 would leave the paint's last switch outside the clip, and one under 0.3 would put the
    /// eye keys out of order. The caller's lines come after the shared ones.
    /// </summary>
    private static Clip Splash(string name, float length, params ReadOnlySpan<ClipItem> lines) => Act(name, length,
    [
        Switch(Paint, (0, true), (0.76f, false)),
        Lift(Whole, Key.Corner(0, 0), (0.14f, 0.07f), Key.Corner(0.28f, 0)),
        Stretch(Whole, (0, 0.86f), (0.08f, 1.12f), (0.24f, 1.04f), (0.34f, 0.9f), (0.46f, 1)),
        .. Ears((0, 20), (0.12f, -14), (0.3f, 20), (0.45f, 0)),
        Scale("eye*", (0, 1), (0.1f, 1.18f), (length - 0.2f, 1.1f), (length, 1)),
        Mouth((0, "open")),
        Lids((0, "open")),
        .. lines,
    ]);
}
