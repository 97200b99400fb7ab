/*
 * Plays the orange crystal's answer as three states in turn: breathing fire, standing there sooty,
 * and shaking off the last of it. They follow one another without blending, and clouds of puffs
 * cover both changes. The sooty state alone carries behaviours, tied to its entry and exit.
 * AddProps creates the flame, hair, sparks, smoke and clouds that the clips switch on by name, and
 * two of the clips share each cloud.
 */
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.MagicSchool.HeroClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.MagicSchool;

/// <summary>The orange crystal: the raccoon breathes fire, is sooty all over, and shakes itself clean.</summary>
internal static class SootyFireAnimations
{
    /// <summary>
    /// The first state bears this name as it is; the others add "Sooty" and "Clean" to it.
    /// </summary>
    private const string Name = "CrystalsOrange";
    private const float Fire = 0.9f;
    /// <summary>
    /// The flame has literal offsets up to Fire + 0.7 = 1.6 and shrinks to nothing here, so Puff
    /// must stay later than that. The clip runs 0.15 seconds longer.
    /// </summary>
    private const float Puff = 1.9f;
    /// <summary>
    /// Counts from the start of the sooty clip, as Clean does, while Fire and Puff count from the
    /// start of the first. That is why it can be smaller than Puff although it comes later.
    /// </summary>
    private const float Shake = 1.7f;

    /// <summary>When the soot that it shakes off hides it like a cloud.</summary>
    private const float Clean = 2.1f;

    /// <summary>
    /// With a blend of 0 each clip has to begin in the pose where the last one ended: arms 40 and
    /// ears 20 pass from fire to sooty, arms 70 and ears 40 from sooty to clean. Change such a pair
    /// together. The cloud comes up at 1.75 in the first clip and is on again at 0 in the second,
    /// so it spans the change; "soot-flies" does the same for the next one, from Shake + 0.1.
    /// </summary>
    public static MachineState[] States { get; } = ElementReaction.InTurn(blend: 0,
        ElementReaction.To(Name, Act("fire", Puff + 0.15f,
        [
            Stretch(Whole, (0, 1), (0.3f, 0.96f), (Fire - 0.1f, 1.1f), (Fire + 0.08f, 0.9f), (Fire + 0.3f, 0.97f), (Puff - 0.1f, 1)),
            Turn("body", (0, 0), (Fire - 0.1f, 8), (Fire + 0.1f, -7), (Puff, -4)),
            Turn("head", (0, 0), (0.3f, -4), (Fire - 0.1f, 14), (Fire + 0.1f, -10), (Puff - 0.3f, -7), (Puff, 0)),
            Scale("face", (0.2f, 1, 1), (Fire - 0.1f, 1.06f, 1.02f), (Fire + 0.08f, 1, 1)),
            .. Arms((0, 0), (0.3f, 10), (Fire - 0.1f, -18), (Fire + 0.1f, 66), (1.3f, 50), (1.5f, 66), (Puff, 40)),
            Turn("tail", (0, 0), (Fire - 0.1f, 10), (Fire + 0.1f, -24), (1.4f, -10), (Puff, -20)),
            .. Ears((0, 0), (Fire - 0.1f, -10), (Fire + 0.1f, 34), (Puff, 20)),
            Scale("eye*", (0, 1), (Fire, 1), (Fire + 0.1f, 1.2f), (Puff, 1.1f)),
            Lids((0.15f, "half"), (0.5f, "closed"), (Fire, null)),
            Mouth((0.1f, "o"), (0.35f, "smile"), (Fire, "open")),
            Switch("fire-flame", (Fire, true), (Puff, false)),
            Scale("fire-flame", (Fire, 0.1f, 0.3f), (Fire + 0.12f, 1.1f, 1.1f), (Fire + 0.22f, 0.95f, 0.92f), (Fire + 0.34f, 1.08f, 1.08f),
                (Fire + 0.46f, 0.94f, 0.95f), (Fire + 0.58f, 1.06f, 1.06f), (Fire + 0.7f, 0.9f, 0.9f), (Puff, 0, 0.3f)),
            Switch("fire-sparks", (Fire, true)),
            Switch("fire-cloud", (Puff - 0.15f, true)),
            ElementReaction.Say(0.25f, HeroSoundType.RoundPotions_FireOut),
        ])),

        new($"{Name}Sooty", Act("sooty", Clean,
        [
            Lids((0, "closed"), (0.5f, null), (0.75f, "closed"), (0.88f, null), (1, "closed"), (1.12f, null), (Shake, "closed")),
            Gaze((0, 0, 0), (1.15f, 0, 0), (1.3f, -1.2f, -1.2f), (Shake, -1.2f, -1.2f)),
            Mouth((0, "o"), (1.2f, "smile"), (Shake, "open")),
            Turn("head", [(0, 0), (1.1f, 0), (1.3f, -8), .. ToAndFro(Clean - Shake, 3, -10, 10, at: Shake)]),
            Turn(Whole, ToAndFro(Clean - Shake, 3, 0, 6, at: Shake)),
            .. Arms((0, 40), (0.5f, 20), (1.1f, 20), (1.3f, 48), (Shake, 40), (Clean, 70)),
            .. Ears((0, 20), (0.5f, 0), (Shake, 0), (Shake + 0.15f, 40), (Clean, 40)),
            .. Pop("soot-hair", 0, Clean),
            Switch("fire-cloud", (0, true)),
            Switch("soot-smoke", (0.4f, true), (Shake, false)),
            Switch("soot-flies", (Shake + 0.1f, true)),
        ]))
        { Behaviours = [new SootOnEnter(), new AnimatorHeroChangeDefaultColorOnExit()] },

        new($"{Name}Clean", Act("clean", 1.4f,
        [
            Turn("head", [.. ToAndFro(0.5f, 3, -10, 10), (0.8f, 6), (1.4f, 0)]),
            Turn(Whole, ToAndFro(0.4f, 2, 0, 6)),
            Stretch(Whole, (0.4f, 1), (0.6f, 1.07f), (0.8f, 0.97f), (1, 1)),
            .. Arms((0, 70), (0.5f, 60), (0.7f, 96), (1, 70), (1.4f, 0)),
            .. Ears((0, 40), (0.5f, 0)),
            Lids((0, "closed"), (0.55f, null)),
            Mouth((0, "open")),
            Switch("soot-flies", (0, true)),
        ])));

    /// <summary>
    /// Flame, hair, sparks and smoke hang on the head and follow its turns, while the clouds hang
    /// on no named part.
    /// </summary>
    public static void AddProps(Figure raccoon)
    {
        raccoon.AddProp("head", "fire-flame", at: (300, 328), "crystal-flame", scale: 1.1f, order: CrystalProps.InFront);
        raccoon.AddProp("head", "soot-hair", at: (284, 150), "crystal-frizz", scale: 1.1f, order: CrystalProps.Behind);
        raccoon.AddProp("head", "fire-sparks", at: (620, 328)).Add(CrystalProps.Burst(10, speed: 6, "#ffd34e", "#ff9d4d"));
        raccoon.AddProp("head", "soot-smoke", at: (284, 40)).Add(CrystalProps.Smoke("#a9a2ad", "#d3cdd6"));
        Cloud("fire-cloud", 1.4f, "magic_school/crystal-soot");
        Cloud("soot-flies", 3, "magic_school/crystal-shake");

        // Both clouds have the same place, size and colors, and differ in name, speed and sound.
        // The one shaken off flies at 3 instead of 1.4.
        void Cloud(string name, float speed, string sound)
        {
            var cloud = raccoon.AddProp("", name, at: (279, 400));
            cloud.Add(CrystalProps.Puffs(26, around: (3.8f, 5), speed, size: 0.7f, "#b8b0bd", "#8d8494"));
            cloud.AddSound(sound);
        }
    }
}
