/*
 * Defines how the raccoon moves in the helicopter. He sits or steers as Crane is false or true,
 * and IsGlad breaks into any state with one of three short cheers, picked by random. A cheer
 * speaks as it begins and leads back to sitting, from where he takes the stick again if Crane
 * still holds.
 */
using Playhouse.Games.Vehicles;
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.Boats.SailorClipBuilder;
using static Playhouse.Games.Vehicles.SeatedClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>The raccoon in his helicopter.</summary>
internal static class HelicopterPilotAnimations
{
    /// <summary>
    /// Transitions name their goal by this word, so state and transitions share the constant.
    /// </summary>
    private const string Sits = "Sits";
    private const string Steers = "Steers";

    /// <summary>Both paws at the stick, he looks where it goes, and up to the clouds.</summary>
    private static readonly Clip _steers = Loop("steers", 5,
    [
        Turn("body", ToAndFro(5, 2, -2, 3)),
        Turn("head", (0, -3), (1.4f, 3), (2, -7), (3.4f, -6), (4, 2), (5, -3)),
        Lift("head", ToAndFro(5, 4, 0, 0.01f)),
        .. Ears((0, 0), (1.8f, 0), (2, -12), (3.4f, -10), (3.7f, 0)),
        Turn("arm-left", ToAndFro(5, 5, 52, 60)),
        Turn("arm-right", ToAndFro(5, 5, 46, 56)),
        Gaze((0, 1, 0), (1.8f, 1, 0), (2, 0.7f, 1.3f), (3.4f, 0.9f, 1.3f), (3.7f, 1, -0.4f), (5, 1, 0)),
        Lids((1.9f, "closed"), (2.03f, null), (3.6f, "closed"), (3.73f, null)),
    ]);

    /// <summary>
    /// With random at 0 he marvels, at 1 he laughs; the third entry has no such test and takes what
    /// is left, such as 2, so it must stay last. The property reads the steering clip and has to
    /// stand below it.
    /// </summary>
    public static AnimatorMachine Machine { get; } = new()
    {
        Parameters = [Parameter.Bool("Crane"), Parameter.Trigger("IsGlad"), Parameter.Int("random")],
        FromAny = [new("Wow", "IsGlad", "random == 0"), new("Laughing", "IsGlad", "random == 1"), new("Cheers", "IsGlad")],
        States =
        [
            new(Sits, SailorSeaAnimations.Sitting) { Transitions = [new(Steers, "Crane") { Blend = 0.3f }] },
            new(Steers, _steers) { Transitions = [new(Sits, "!Crane") { Blend = 0.3f }] },
            Once("Wow", Common.Wow, voice => voice.ColoringPlayRandomWow()),
            Once("Laughing", Common.Laughing, voice => voice.PlayRandomLaught()),
            Once("Cheers", SailorSeaAnimations.WhaleFun, voice => voice.PlayRandomJoy()),
        ],
    };

    /// <summary>
    /// The way back has no condition, so a cheer never waits for a parameter to end.
    /// </summary>
    private static MachineState Once(string name, Clip clip, Action<HeroSound> say) =>
        new(name, clip) { Behaviours = [new HeroSoundOnEnter(say)], Transitions = [new(Sits) { Blend = 0.25f }] };
}
