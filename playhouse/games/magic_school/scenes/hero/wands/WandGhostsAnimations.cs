/*
 * Plays a fright in three stages: the raccoon cowers behind its paws, peeps out from Peep on, and
 * jumps up as a ghost itself at Boo. Most keys are counted from these two moments, so a stage
 * moves as a whole. It needs no props of its own, only the raccoon, its wand and two spoken
 * sounds.
 */
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.MagicSchool.FoodClipBuilder;
using static Playhouse.Games.MagicSchool.WandCommonAnimations;
using static Stage.Clip;

namespace Playhouse.Games.MagicSchool;

/// <summary>The raccoon ducks and hides its face. Then it plays a ghost itself.</summary>
internal static class WandGhostsAnimations
{
    /// <summary>
    /// Only the paw with the wand moves aside here, from 0.6 to 0.95. The left one keeps hiding the
    /// face until Boo - 0.2, and the eyes open 0.1 later than this.
    /// </summary>
    private const float Peep = 1.1f;
    /// <summary>
    /// The tail trembles until 1.9 and the paws have a fixed key at 2.4, so it has to lie between
    /// them.
    /// </summary>
    private const float Boo = 2.1f;

    /// <summary>
    /// The trembling lasts Boo - 0.4 seconds from 0.2 on, so it ends at Boo - 0.2 wherever Boo is,
    /// just before the key that brings the body back to the middle. The shout starts 0.05 before
    /// the jump, while the body is still squashed to gather strength.
    /// </summary>
    public static Clip Clip { get; } = Holding("ghosts", 3.8f,
    [
        .. WandPaw.Hold(WandPaw.Ready(0), new(0.2f, 0.6f, 0.85f, -70), new(Peep, 0.6f, 0.85f, -70), new(Peep + 0.15f, 0.95f, 0.9f, -64),
            new(Boo - 0.2f, 0.95f, 0.9f, -64), new(Boo, 1.99f, 1.1f, -30), new(2.4f, 1.85f, 1, -20), new(2.6f, 1.99f, 1.1f, -30),
            new(2.8f, 1.85f, 1, -20), new(3, 1.75f, 0.2f, -30), WandPaw.Ready(3.8f)),
        .. HeroPaws.Hold("arm-left", HeroPaws.Hang(0), new(0.2f, 0.6f, 0.85f), new(Boo - 0.2f, 0.6f, 0.85f), new(Boo, 1.99f, 1.1f),
            new(2.4f, 1.85f, 1), new(2.6f, 1.99f, 1.1f), new(2.8f, 1.85f, 1), new(3.1f, 0.16f, 0.32f), new(3.5f, 0.16f, 0.32f),
            HeroPaws.Hang(3.8f)),
        Move(Whole, [(0, 0, 0), .. ToAndFro(Boo - 0.4f, 16, (-0.004f, 0), (0.004f, 0), at: 0.2f), (Boo - 0.1f, 0, 0), Key.Corner(Boo, 0),
            (Boo + 0.14f, 0, 0.09f), Key.Corner(Boo + 0.3f, 0)]),
        Stretch(Whole, (0, 1), (0.2f, 0.86f), (Peep, 0.87f), (Peep + 0.2f, 0.92f), (Boo - 0.2f, 0.9f), (Boo - 0.06f, 0.82f),
            (Boo + 0.08f, 1.12f), (Boo + 0.34f, 0.94f), (Boo + 0.5f, 1)),
        Turn("head", (0, 0), (0.2f, 3), (Peep, 0), (Peep + 0.15f, -7), (Boo - 0.2f, -6), (Boo, 0), (2.4f, 6), (2.6f, -6), (2.8f, 6),
            (3.2f, -4), (3.8f, 0)),
        Lift("head", (0, 0), (0.2f, -0.07f), (Peep, -0.07f), (Peep + 0.2f, -0.045f), (Boo - 0.1f, -0.06f), (Boo + 0.08f, 0.02f),
            (2.8f, 0.01f), (3.2f, -0.01f), (3.8f, 0)),
        .. Ears((0, 0), (0.16f, 60), (Peep, 60), (Peep + 0.2f, 20), (Boo - 0.1f, 30), (Boo, -24), (2.8f, -10), (3.8f, 0)),
        Turn("tail", [(0, 0), (0.2f, 26), .. ToAndFro(1.6f, 12, 24, 28, at: 0.3f), (Boo, -24), .. ToAndFro(1.2f, 4, 8, -12, at: 2.5f)]),
        Gaze((0, 0, 0.6f), (Peep, 0, 0), (Peep + 0.2f, 1.2f, 0.6f), (1.6f, 1.2f, 0.6f), (1.75f, -0.6f, 0.6f), (Boo - 0.1f, 0, 0)),
        Scale("eye*", (Boo - 0.1f, 1), (Boo, 1.2f), (2.9f, 1.1f), (3.1f, 1)),
        Lids((0, "closed"), (Peep + 0.1f, "open"), (3, "happy"), (3.6f, "open")),
        Scale("mouth*", (Boo - 0.1f, 1), (Boo, 1.7f), (2.8f, 1.6f), (3, 1.1f)),
        Mouth((0, "sad"), (Peep + 0.1f, "o"), (Boo - 0.2f, "smile"), (Boo, "o"), (2.9f, "open")),
        ElementReaction.Say(0.05f, HeroSoundType.MagicWands_Fright),
        ElementReaction.Say(Boo - 0.05f, HeroSoundType.MagicWands_JumpScare),
    ]);
}
