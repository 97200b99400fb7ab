/*
 * Lets the raccoon vanish part by part and come back beside its place. The first state ends in the
 * "Right" one, which carries a VanishingSide that is given the name of the "Left" one; Returns
 * builds both from the same keys with the sign of the way turned. In each, footprints appear one
 * by one before the raccoon shows up and hops home. AddProps creates the grin, sparkles and prints
 * under names that the clips build in the same way.
 */
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.MagicSchool.HeroClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.MagicSchool;

/// <summary>The crystal of all colors: the raccoon vanishes bit by bit, its smile last, and comes back where nobody looks.</summary>
internal static class VanishingAnimations
{
    private const string Name = "CrystalsMixColor";
    /// <summary>
    /// The grin is switched on here while the head is still at full scale; the head is gone only at
    /// 2.35, so the two overlap and the smile seems to stay behind.
    /// </summary>
    private const float HeadGoes = 2.1f;
    private const float SmileGoes = 3.2f;
    /// <summary>
    /// Everything unseen must be over by now. Print i appears at 0.15 + 0.2 * i, the fourth at
    /// 0.75, and all are switched off here; a sixth would be due at 1.15, too late to show.
    /// </summary>
    private const float Comes = 1.05f;
    private const float Length = 2.8f;
    private const int Prints = 4;

    /// <summary>How far it walks unseen.</summary>
    private const float Way = 0.5f;

    private static readonly string[] _colors = ["#f2645a", "#ffd34e", "#8ccf5a", "#5fb4e0", "#a98be0"];
    /// <summary>
    /// Returns hides all of these from 0 until Comes, so a part left out would be seen before the
    /// raccoon is back. It reads them while States is being initialised, so this field must stay
    /// above States.
    /// </summary>
    private static readonly string[] _parts = ["back", "tail", "leg-left", "leg-right", "body", "arm-left", "arm-right", "head"];

    /// <summary>
    /// Each sparkle starts 0.1 seconds after its Goes, when the part is at its largest: the tail
    /// goes at 0.4 and sparkles at 0.5. On the way back the raccoon stands half a unit aside at
    /// 1.75, touches down at a quarter at 2.15 and is home at 2.55, with a hop of 0.1 between.
    /// </summary>
    public static MachineState[] States { get; } =
    [
        ElementReaction.To(Name, Act("vanishing", SmileGoes + 0.1f,
        [
            Turn("head", (0, 0), (0.3f, 9), (0.6f, 9), (0.8f, -9), (1.1f, -9), (1.3f, 0), (1.65f, -8), (1.9f, 7), (HeadGoes, 0)),
            Lift("head", (1.2f, 0), (1.4f, 0.03f), (1.6f, -0.01f), (1.85f, 0.025f), (HeadGoes, 0)),
            Gaze((0, 0, 0), (0.3f, -1.3f, -1), (0.6f, -1.3f, -1), (0.8f, 1, -1.3f), (1.1f, 1, -1.3f), (1.35f, 0, -1.4f), (1.7f, 0, -1.4f),
                (1.85f, 0, 0)),
            .. Ears((0.3f, 0), (0.45f, -12), (0.9f, 0), (1.3f, 0), (1.4f, -16), (1.8f, 0)),
            Scale("eye*", (0.3f, 1), (0.45f, 1.15f), (1.2f, 1.1f), (1.35f, 1.28f), (1.8f, 1.1f)),
            Mouth((0.3f, "o"), (1.7f, "open")),
            Goes("tail", 0.4f), Goes("leg*", 0.85f), Goes("arm*", 1.15f), Goes("head", HeadGoes),
            // All else hangs on the body, and would shrink along.
            Switch("body", (1.25f, false)), Switch("back", (1.25f, false)),
            Switch("vanishing-tail", (0.5f, true)), Switch("vanishing-legs", (0.95f, true)), Switch("vanishing-body", (1.25f, true)),
            Switch("vanishing-head", (HeadGoes + 0.1f, true)),
            Switch("vanishing-smile", (HeadGoes, true)),
            Scale("vanishing-smile", (HeadGoes, 0.6f), (HeadGoes + 0.2f, 1.15f), (HeadGoes + 0.35f, 0.92f), (HeadGoes + 0.5f, 1.1f),
                (HeadGoes + 0.65f, 0.92f), (HeadGoes + 0.8f, 1.05f), (SmileGoes - 0.15f, 1.2f), (SmileGoes, 0)),
            Turn("vanishing-smile", (HeadGoes, 0), (HeadGoes + 0.25f, 9), (HeadGoes + 0.5f, -9), (HeadGoes + 0.75f, 9), (SmileGoes, 0)),
            ElementReaction.Say(0.3f, HeroSoundType.RoundPotions_DisapearStart),
        ])) with { Transitions = [new($"{Name}Right") { Blend = 0 }] },
        Returns("Right", 1) with { Behaviours = [new VanishingSide { _other = $"{Name}Left" }] },
        Returns("Left", -1),
    ];

    public static void AddProps(Figure raccoon)
    {
        // Hangs on no named part, unlike the head it belongs to, which shrinks to 0 while the grin
        // stays.
        raccoon.AddProp("", "vanishing-smile", at: (290, 312), "crystal-grin", scale: 2.1f);
        Sparkles("tail", (110, 480));
        Sparkles("legs", (279, 640));
        Sparkles("body", (279, 470));
        Sparkles("head", (284, 230));
        Sparkles("return", (279, 420));
        for (var i = 0; i < Prints; i++)
        {
            // Prints lie 60, 150, 240 and 330 away from the middle at 279, and alternate between
            // two heights like left and right feet. Both sides are laid out here, and the clip
            // that plays shows only its own.
            var (way, y) = (60 + 90 * i, i % 2 == 0 ? 690 : 650);
            raccoon.AddProp("", Print("Right", i), at: (279 + way, y), "crystal-print");
            raccoon.AddProp("", Print("Left", i), at: (279 - way, y), "crystal-print");
        }

        void Sparkles(string name, Vector2 at) => raccoon.AddProp("", $"vanishing-{name}", at)
            .Add(CrystalProps.Burst(18, speed: 4, _colors));
    }

    /// <summary>
    /// Used for the props and for their tracks, so the names cannot drift apart: the first on the
    /// right is "vanishing-print-Right-0".
    /// </summary>
    private static string Print(string side, int number) => $"vanishing-print-{side}-{number}";

    /// <summary>
    /// Swells a part to 1.15 and then shrinks it to nothing, 0.25 seconds in all. The part may be a
    /// pattern such as "leg*", which takes both legs at once.
    /// </summary>
    private static ClipItem Goes(string part, float at) => Scale(part, (at, 1), (at + 0.1f, 1.15f), (at + 0.25f, 0));

    /// <param name="way">1 when it has gone to the right.</param>
    private static MachineState Returns(string side, int way) => new($"{Name}{side}", Act($"vanishing-{side}", Length,
    [
        .. from part in _parts select Switch(part, (0, false), (Comes, true)),
        .. from i in Enumerable.Range(0, Prints) select Switch(Print(side, i), (0.15f + 0.2f * i, true), (Comes, false)),
        Move(Whole, Still(0, 0), Still(Comes, way * Way), Key.Corner(1.75f, way * Way) with { Y = 0 }, (1.95f, way * Way * 0.75f, 0.1f),
            Key.Corner(2.15f, way * Way * 0.5f) with { Y = 0 }, (2.35f, way * Way * 0.25f, 0.1f), Key.Corner(2.55f, 0)),
        Stretch(Whole, Key.Stepped(0, 1), (Comes, 0.4f), (Comes + 0.14f, 1.16f), (Comes + 0.28f, 0.94f), (Comes + 0.4f, 1), (1.6f, 1),
            (1.75f, 0.86f), (1.95f, 1.06f), (2.15f, 0.88f), (2.35f, 1.06f), (2.55f, 0.88f), (Length, 1)),
        .. Arms((0, 100), (Comes, 100), (1.3f, 114), (1.5f, 90), (1.75f, 20), (1.95f, 70), (2.15f, 20), (2.35f, 70), (Length, 0)),
        Turn("head", (Comes, 0), (1.3f, way * 8), (1.6f, way * 4), (2, 0)),
        Lids((Comes + 0.2f, "closed"), (1.6f, null)),
        Mouth((0, "open"), (Length - 0.2f, null)),
        Switch("vanishing-return", (Comes, true)),
        ElementReaction.Say(0.1f, HeroSoundType.RoundPotions_DisapearFinish),
    ]))
    { Transitions = ElementReaction.End };

    /// <summary>
    /// A stepped key holds its place until the next one, so the hidden raccoon jumps aside at Comes
    /// instead of sliding there. Y is set to 0 because the one number would otherwise serve for the
    /// height too.
    /// </summary>
    private static Key Still(float time, float x) => Key.Stepped(time, x) with { Y = 0 };
}
