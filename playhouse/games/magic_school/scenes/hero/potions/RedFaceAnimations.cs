/*
 * Builds the red potion's single clip and its props: the red face, two steam jets and a last puff.
 * Pressure rises until Begin, the whistle shakes head, hat, ears and tail until End, and the body
 * then sinks and recovers. Whistle sets both the length of the shaking and how long the jets emit,
 * so movement and steam stop together. AddProps has to give the figure these objects before the
 * clip can switch them.
 */
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.MagicSchool.HeroClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.MagicSchool;

/// <summary>The raccoon turns red and boils, and its ears whistle like a kettle.</summary>
internal static class RedFaceAnimations
{
    private const string Red = "potion-red-face";
    private const string SteamLeft = "potion-steam-left";
    private const string SteamRight = "potion-steam-right";
    private const string Relief = "potion-steam-relief";

    /// <summary>Seconds for which it whistles.</summary>
    private const float Whistle = 1.7f;
    /// <summary>
    /// The clip's fixed keys need this to lie after 1.4 s, where the head has swollen, and before 2
    /// s, the next arm key.
    /// </summary>
    private const float Begin = 1.5f;
    /// <summary>
    /// Comes to 3.2 s. The keys around it are fixed, so it must stay after the arm key at 2.5 s and
    /// before the hat key at 3.4 s if times are to keep rising.
    /// </summary>
    private const float End = Begin + Whistle;

    public static HeroSoundItem[] Sounds => [HeroVoice.Of(HeroSoundType.Potions_RedAndSmokeFromEars)];

    /// <summary>
    /// Head and hat get opposite values over the same 8 swings, so the hat hops up as the head
    /// dips.
    /// </summary>
    public static Clip Clip { get; } = Act("red-face", 5.2f,
    [
        Switch(Red, (0.4f, true), (4.5f, false)),
        Fade(Red, (0.4f, 0), (0.7f, 0.5f), (0.85f, 0.4f), (1.2f, 0.9f), (1.35f, 0.8f), (Begin, 1), (End, 1), (4.4f, 0)),

        Switch(SteamLeft, (Begin, true), (4.4f, false)),
        Switch(SteamRight, (Begin, true), (4.4f, false)),

        Scale("head", [(0.4f, 1), (0.9f, 1.04f, 1), (1.4f, 1.1f, 0.96f), .. ToAndFro(Whistle, 12, (1.05f, 1.04f), (1.08f, 1), at: Begin),
            (3.5f, 0.96f, 0.97f), (3.8f, 1)]),
        Turn("head", [(0, 0), (0.9f, -2), (1.2f, 2), .. ToAndFro(Whistle, 12, -2, 2, at: Begin), (3.5f, -5), (4.2f, -4), (4.6f, 0)]),
        Lift("head", [(1.4f, 0), .. ToAndFro(Whistle, 8, 0.012f, 0, at: Begin), (3.5f, -0.02f), (4.4f, 0)]),
        Lift("hat", [(1.4f, 0), .. ToAndFro(Whistle, 8, 0, 0.06f, at: Begin), (3.4f, 0)]),
        .. Ears([(0, 0), (1.2f, 0), .. ToAndFro(Whistle, 8, 52, 40, at: Begin), (3.6f, 60), (4.4f, 0)]),

        Stretch("body", (0.4f, 1), (1.4f, 1.06f), (End, 1.06f), (3.5f, 0.93f), (4.2f, 0.97f), (4.6f, 1)),
        .. Arms((0.4f, 0), (1.3f, 30), (Begin, 50), (2, 42), (2.5f, 50), (End, 44), (3.5f, -6), (4.5f, 0)),
        Lift(Whole, [(1.4f, 0), .. ToAndFro(Whistle, 12, 0, 0.008f, at: Begin), (3.4f, 0)]),
        Turn("tail", [(1.3f, 0), .. ToAndFro(Whistle, 4, -16, -4, at: Begin), (3.6f, 8), (4.4f, 0)]),

        Scale("eye*", (0.5f, 1), (0.8f, 1.1f), (1.4f, 1.2f), (End, 1.2f), (3.5f, 1)),
        Scale("pupil*", (0.6f, 1), (1.4f, 0.6f), (End, 0.6f), (3.6f, 1)),
        Gaze((0.3f, 0, 0), (0.6f, 0, 1), (1.2f, 0, 1), (Begin, 0, 0)),
        Lids((0.4f, "open"), (3.4f, "half"), (4.5f, null)),
        Scale("mouth*", [(1.4f, 1), .. ToAndFro(Whistle, 10, (1.1f, 0.9f), (0.9f, 1.1f), at: Begin), (3.5f, 1.1f), (4.5f, 1)]),
        Mouth((0.5f, "o"), (0.9f, "sad"), (Begin, "o"), (4.4f, "open"), (5, null)),

        Switch(Relief, (3.6f, true), (4.4f, false)),
        Scale(Relief, (3.6f, 0.2f), (3.9f, 0.8f), (4.4f, 1)),
        Move(Relief, (3.6f, 0, 0), (4.4f, 0.14f, 0.06f)),
        Fade(Relief, (3.6f, 1), (4, 0.9f), (4.4f, 0)),

        ElementReaction.Say(0.4f, HeroSoundType.Potions_RedAndSmokeFromEars),
    ]);

    public static void AddProps(Figure raccoon)
    {
        Wear(raccoon, "face", Red, "potion-red-face", at: default);
        Steam(raccoon, SteamLeft, at: (-1.62f, 2.4f), angle: 62);
        Steam(raccoon, SteamRight, at: (1.62f, 2.4f), angle: -62);
        Wear(raccoon, "head", Relief, "potion-puff", at: (0.3f, 0.2f));
    }

    /// <summary>
    /// Adds one jet, turned by angle and left inactive until the clip switches it on at Begin.
    /// Counted from there, emission ends at 3.2 s and the longest-lived puffs are gone by 3.95 s,
    /// so switching off at 4.4 s cuts none short.
    /// </summary>
    private static void Steam(Figure raccoon, string name, Vector3 at, float angle)
    {
        var jet = raccoon.Part("head").Add(name, at, new ParticleEmitter
        {
            Sprites = [Content.Art("magic_school/potion-puff")],
            InWorld = false,
            Loops = false,
            Duration = Whistle,
            Rate = 12,
            Life = (0.5f, 0.75f),
            Shape = new ConeShape { Opening = 24 },
            Speed = (3.2f, 4.2f),
            Size = (1.3f, 1.7f),
            Turn = (-30, 30),
            SizeOverLife = Curve.Line((0, 0.25f), (1, 1.3f)),
            ColorOverLife = new Gradient { Alphas = [(0, 1), (0.6f, 0.9f), (1, 0)] },
        });
        jet.Transform.Angle = angle;
        jet.Active = false;
    }
}
