/*
 * Builds the clip that answers the green crystal, and the props that clip plays with. State is
 * made once, in a static initialiser, from keys of seconds and values, while AddProps hangs the
 * bird, the step dust, the sneeze puffs and the GiantFace component on a figure. The two halves
 * meet through prop names alone: a Switch, Move or Turn on "giant-bird" addresses the prop that
 * AddProps gave that name. The time constants are shared by many tracks, so moving one shifts
 * raccoon, bird and sneeze together.
 */
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.MagicSchool.HeroClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.MagicSchool;

/// <summary>The green crystal: the raccoon grows until its face fills the picture, and a bird takes its nose for a branch.</summary>
internal static class GiantAnimations
{
    /// <summary>
    /// The scale at full growth, about which the keys squash and stretch: at 2.3 seconds it is 4.3
    /// * 1.06 = 4.56 wide and 4.3 * 0.96 = 4.13 high, and it settles on 4.3 both ways at Huge +
    /// 0.2.
    /// </summary>
    private const float Size = 4.3f;
    private const float Huge = 2.5f;
    /// <summary>
    /// The bird's offset reaches zero here, and 0.05 seconds later the pupils have turned inwards.
    /// Literal keys follow from 3.4 on, so a later Perch must leave its own offsets, up to Perch +
    /// 0.25, before them.
    /// </summary>
    private const float Perch = 3.1f;
    private const float Tickle = 3.75f;
    /// <summary>
    /// The shrinking keys run up to Sneeze + 0.6 = 5.0 and must stay before Back at 5.2.
    /// </summary>
    private const float Sneeze = 4.4f;
    private const float Back = 5.2f;
    private const float Length = 5.9f;

    /// <summary>
    /// Growth comes in three bursts, near 0.6, 1.4 and 2.3 seconds, and each has its own GrowBig
    /// sound just ahead of it, at 0.45, 1.25 and 2. Between bursts it takes a step with each leg;
    /// the dust for the right foot starts at 1.2, exactly when that leg is back at 0 degrees. The
    /// pupils get the same track with opposite signs: once the bird sits, one moves by 0.014 and
    /// the other by -0.014, which makes the squint.
    /// </summary>
    public static MachineState State { get; } = ElementReaction.To("CrystalsGreen", Act("giant", Length,
    [
        Scale(Whole, (0, 1, 1), (0.25f, 1.06f, 0.94f), (0.45f, 0.95f, 1.05f), (0.6f, 1.5f, 1.35f), (0.75f, 1.35f, 1.5f),
            (0.9f, 1.42f, 1.42f), (1.25f, 1.5f, 1.34f), (1.4f, 2.15f, 2), (1.55f, 1.95f, 2.15f), (1.7f, 2.05f, 2.05f),
            (2, 2.2f, 1.95f), (2.3f, Size * 1.06f, Size * 0.96f), (Huge, Size * 0.98f, Size * 1.02f), (Huge + 0.2f, Size, Size),
            (Sneeze - 0.1f, Size * 1.02f, Size * 1.04f), (Sneeze, Size * 1.06f, Size * 0.92f),
            (Sneeze + 0.2f, 3, 3.2f), (Sneeze + 0.4f, 2, 1.8f), (Sneeze + 0.6f, 1.3f, 1.4f), (Back, 1.12f, 0.84f),
            (Back + 0.2f, 0.94f, 1.06f), (Back + 0.4f, 1, 1)),
        // Soft steps.
        Turn(Whole, (0.85f, 0), (1, 5), (1.2f, 0), (1.65f, 0), (1.85f, -5), (2.05f, 0), (Sneeze, 0), (Sneeze + 0.15f, -7),
            (Sneeze + 0.35f, 7), (Sneeze + 0.55f, -5), (Back, 0)),
        Turn("leg-right", (0.85f, 0), (1, 26), (1.2f, 0)), Turn("leg-left", (1.65f, 0), (1.85f, -26), (2.05f, 0)),
        Turn("body", (0, 0), (0.12f, 4), (0.24f, -4), (0.36f, 4), (0.5f, 0)),
        Turn("head", (0, 0), (0.3f, -8), (0.6f, 0), (1, -6), (1.4f, 0), (1.85f, 6), (2.2f, 0), (Perch, 0), (Perch + 0.1f, -3), (3.7f, 4),
            (Sneeze - 0.1f, 9), (Sneeze + 0.05f, -8), (Sneeze + 0.3f, 0)),
        .. Arms((0, 0), (0.3f, -16), (0.6f, 70), (1, 50), (1.4f, 80), (1.85f, 60), (2.3f, 90), (Sneeze, 40), (Sneeze + 0.2f, 110),
            (Back, 60), (Length, 0)),
        Turn("tail", (0, 0), (0.6f, -14), (1.1f, 10), (1.6f, -12), (2.2f, 8), (Sneeze, 0), (Back, 16), (Length, 0)),
        .. Ears((0.5f, 0), (0.65f, 24), (0.9f, 0), (1.4f, 22), (1.7f, 0), (2.3f, 26), (Huge + 0.1f, -6), (Perch, 0), (Perch + 0.1f, -12),
            (Perch + 0.4f, 0), (Sneeze - 0.1f, 16), (Sneeze + 0.1f, -20), (Back, 20), (Length, 0)),
        Scale("eye*", (0.4f, 1), (0.6f, 1.15f), (Huge, 1.05f), (Perch, 1.05f), (Perch + 0.1f, 1.15f), (3.8f, 1.05f), (Length, 1)),
        Move("pupil-left", Looks(1)), Move("pupil-right", Looks(-1)),
        Lids((Huge + 0.15f, "closed"), (Huge + 0.28f, null), (3.75f, "half"), (Sneeze - 0.15f, "closed"), (Back - 0.1f, null),
            (Back + 0.2f, "closed"), (Back + 0.35f, null)),
        Scale("mouth*", (3.7f, 1), (Sneeze - 0.1f, 1.4f), (Sneeze + 0.1f, 1.2f), (Back, 1)),
        Mouth((0.1f, "o"), (0.6f, "open"), (1.2f, "smile"), (1.4f, "open"), (Huge + 0.1f, "smile"), (Perch, "o"), (3.4f, "smile"),
            (3.75f, "o"), (4.1f, "open"), (Sneeze + 0.05f, "o"), (Back, "open"), (Length - 0.1f, null)),

        Switch("giant-bird", (Huge + 0.1f, true), (Sneeze + 0.45f, false)),
        Move("giant-bird", (Huge + 0.1f, 0.42f, 0.3f), (2.8f, 0.22f, 0.2f), (2.95f, 0.08f, 0.07f), (Perch, 0, 0), (Sneeze, 0, 0),
            (Sneeze + 0.45f, 0.3f, 0.5f)),
        Turn("giant-bird", (Huge + 0.1f, -20), (2.8f, 12), (Perch, 0), (3.4f, 0), (3.5f, 14), (3.7f, 14), (3.8f, -8), (4.1f, -8),
            (Sneeze, 0), (Sneeze + 0.45f, 400)),
        Stretch("giant-bird", (Perch - 0.05f, 1.1f), (Perch + 0.08f, 0.8f), (Perch + 0.25f, 1), (3.4f, 1), (3.5f, 1.1f), (3.6f, 0.95f),
            (3.7f, 1.1f), (3.8f, 1)),
        Switch("giant-step-right", (1.2f, true), (2.1f, false)), Switch("giant-step-left", (1.95f, true), (2.2f, false)),
        Switch("giant-view", (0, true)),
        Switch("giant-sneeze", (Tickle, true), (Back, false)),
        ElementReaction.Say(0.45f, HeroSoundType.RoundPotions_GrowBig),
        ElementReaction.Say(1.25f, HeroSoundType.RoundPotions_GrowBig),
        ElementReaction.Say(2, HeroSoundType.RoundPotions_GrowBig),
        ElementReaction.Say(Sneeze + 0.1f, HeroSoundType.RoundPotions_GrowSmall),
    ]));

    /// <summary>
    /// The names must match those in the clip above letter for letter, so rename in both places.
    /// </summary>
    public static void AddProps(Figure raccoon)
    {
        // This is the bird's resting place: its Move keys are offsets that are zero from Perch to
        // Sneeze. Hung on the head, it goes along when the head tilts.
        raccoon.AddProp("head", "giant-bird", at: (298, 268), "crystal-bird", scale: 0.5f, order: CrystalProps.InFront)
            .AddSound("shared/chirp");
        foreach (var (step, x) in ((string, float)[])[("giant-step-left", 216), ("giant-step-right", 340)])
        {
            var dust = raccoon.AddProp("", step, at: (x, 676));
            dust.Add(CrystalProps.Puffs(9, around: (1.8f, 0.2f), speed: 1.6f, size: 0.5f, "#fff6e3", "#ead9b8"));
            dust.AddSound("shared/bump");
        }
        // It is switched on at Tickle, well before the sneeze itself, and its sound hangs on the
        // same object as the puffs.
        var sneeze = raccoon.AddProp("head", "giant-sneeze", at: (296, 310));
        var puffs = CrystalProps.Puffs(14, around: (0.8f, 0.3f), speed: 2.5f, size: 0.4f, "#ffffff", "#d6f1fc");
        // Holds the puffs back from the moment the prop is switched on until the sneeze: 4.4 -
        // 3.75 = 0.65 seconds. Taken from the constants, it stays right when either of them moves.
        puffs.StartDelay = Sneeze - Tickle;
        sneeze.Add(puffs);
        sneeze.AddSound("magic_school/crystal-sneeze");
        // The clip has this on from its first moment. GiantFace is handed the transforms of the
        // whole figure and of its head, as the prop itself hangs on no named part.
        raccoon.AddProp("", "giant-view", at: (280, 350))
            .Add(new GiantFace { _figure = raccoon.Transform, _head = raccoon.Part("head").Transform });
    }

    /// <summary>It finds the child, and squints at the bird on its nose.</summary>
    /// <param name="inwards">1 when its nose lies to the right.</param>
    private static Key[] Looks(int inwards) =>
    [
        (0, 0, 0), (0.2f, 0, -0.016f), (0.5f, 0, 0), (Huge, 0, 0), (2.7f, 0.012f, 0.014f), (2.9f, 0.01f, 0.01f),
        (Perch + 0.05f, inwards * 0.014f, -0.012f), (Sneeze, inwards * 0.014f, -0.012f), (Sneeze + 0.2f, 0, 0),
    ];
}
