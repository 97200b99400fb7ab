/*
 * Builds the sailor's animator machine from two kinds of states: moods, which go with a bool
 * parameter, and single acts, which play and go back to Sitting. Sitting is the hub: it lists the
 * beginnings of the moods in the order of their table, so moving a row changes which mood wins
 * when several reasons hold. Triggers start acts through FromAny, whatever state he is in. Other
 * code steers him by setting parameters, and the number in "random" picks among variants. States
 * are joined by their names as plain strings, so a renamed state has to be renamed in each
 * transition that leads to it.
 */
using Playhouse.Games.Vehicles;
using static Playhouse.Games.Boats.SailorSeat;

namespace Playhouse.Games.Boats;

/// <summary>All that the sailor does, and what leads from one to the other.</summary>
internal static class SailorMachine
{
    /// <summary>Where every mood ends: he looks ahead.</summary>
    private const string Sitting = "Sitting";

    /// <summary>The strongest first: each gives way to those before it.</summary>
    private static readonly Mood[] _moods =
    [
        new("ThrowsHat", "isFinish", FinishMoves.ThrowsHat, voice => voice.PlayRandomLongJoy()) { Choice = "random == 0" },
        new("Dances", "isFinish", FinishMoves.Dances, voice => voice.PlayRandomCheerful()),

        new("UnderWater", "isUnderWater", SeaMoves.UnderWater),
        new("Falls", "isFearing", Common.Scary2, voice => voice.PlayRandomScare()) { Choice = "random == 0", AtLeast = 0.7f },
        new("HidesEyes", "isFearing", SeaMoves.HidesEyes, voice => voice.PlayRandomFear()) { AtLeast = 3 },
        new("OpenMouth", "isOpenMouth", Common.OpenMouth, voice => voice.PlayRandomOpenMouth()),
        new("LooksBack", "isMovedBack", Common.SpeedRear, voice => voice.PlayRandomOught()),
        new("Fastest", "isFastest", SeaMoves.Fastest, voice => voice.PlayRandomJoy()),
        new("WhaleFun", "isWhaleFun", SeaMoves.WhaleFun, voice => voice.PlayRandomLaught()),

        new("BoringEnter", "isBored", Common.BoringEnter, voice => voice.PlayRandomBoring())
        {
            Next =
            [
                new("Waves", "random == 0") { After = 1 },
                new("Whistles", "random == 1") { After = 1 },
                new("Drums"),
            ],
        },
        new("Waves", "isBored", Common.Hello, voice => voice.PlayRandomHi()) { Next = [new("BoringEnter")] },
        new("Whistles", "isBored", Common.Whistles, voice => voice.PlayRandomWhistle()) { Next = [new("BoringEnter")] },
        new("Drums", "isBored", RestMoves.Drums, voice => voice.PlayRandomCheerful()) { Next = [new("BoringEnter")] },

        new("Follow_Enter", "IsFollowingColoring", Common.FollowEnter, voice => voice.ColoringPlayRandomFollowing())
        {
            Next = [new("Follow_Inside") { After = 0.3f }],
        },
        new("Follow_Inside", "IsFollowingColoring", Common.FollowInside),
        new("Coloring", "IsInColoring", Common.Coloring) { IsIdle = true, Next = [new("Naps") { After = 3 }] },
        new("Naps", "IsInColoring", RestMoves.Dozes, voice => voice.ColoringPlayRandomBoring()) { IsIdle = true, Next = [new("Coloring")] },
    ];

    /// <summary>
    /// Static initializers run from top to bottom, so _moods has to stay above this property; below
    /// it, Select would get null and throw. The 17 moods share 10 reasons, and Distinct declares
    /// each reason once. From Sitting, isBored leads to BoringEnter, because it stands before
    /// Waves, Whistles and Drums; those follow through its Next. In FromAny the transition without
    /// a number comes last for its trigger and takes what is left: LikeColoring with random 0 gives
    /// Smile, 1 Wow, 2 Laughing, and any other number Jump.
    /// </summary>
    public static AnimatorMachine Machine { get; } = new()
    {
        Parameters =
        [
            .. _moods.Select(mood => mood.Reason).Distinct().Select(reason => Parameter.Bool(reason)), Parameter.Int("random"),
            Parameter.Trigger("cakeTrigger"), Parameter.Trigger("funTrigger"),
            Parameter.Trigger("LikeColoring"), Parameter.Trigger("DontLikeColoring"),
            // He is only told that he is out of the water, not that he is dry.
            Parameter.Trigger("isSpattering"),
        ],
        FromAny =
        [
            new("Spattering", "isSpattering"), new("Cake", "cakeTrigger"), new("DontLike", "DontLikeColoring"),
            new("Fun", "funTrigger", "random == 0"), new("Fun2", "funTrigger"),
            new("Smile", "LikeColoring", "random == 0"), new("Wow", "LikeColoring", "random == 1"),
            new("Laughing", "LikeColoring", "random == 2"), new("Jump", "LikeColoring"),
        ],
        States =
        [
            new(Sitting, SeaMoves.Sitting) { Tag = "Idle", Transitions = [.. _moods.Select(mood => mood.Begin)] },
            .. Mood.AsStates(_moods, Sitting),

            Once("UnderWaterStart", Common.UnderWaterStart, voice => voice.PlayRandomUnderwater()),
            Once("Spattering", SeaMoves.Spattering, voice => voice.PlayRandomShake()),
            Once("SevereFright", Common.Scary1, voice => voice.PlayRandomScare()),
            Once("Cake", Common.Cake, voice => voice.PlayRandomEating()),
            Once("Eats", Common.Eats, voice => voice.PlayRandomEating()),
            Once("Fun", SeaMoves.WhaleFun, voice => voice.PlayRandomCheerful()),
            Once("Fun2", Common.Jump, voice => voice.PlayRandomJoy()),
            Once("No", Common.No, voice => voice.PlayRandomNo()),
            Once("Hello", Common.Hello, voice => voice.PlayRandomHi()),

            Once("Smile", Common.Smile, voice => voice.ColoringPlayRandomLike()),
            Once("Wow", Common.Wow, voice => voice.ColoringPlayRandomWow()),
            Once("Laughing", Common.Laughing, voice => voice.ColoringPlayRandomGlad1()),
            Once("Jump", Common.Jump, voice => voice.ColoringPlayRandomGlad2()),
            Once("DontLike", Common.DontLike, voice => voice.ColoringPlayRandomDontLike()),
            Once("Cough", Common.Cough, voice => voice.ColoringPlayRandomCough()),
            Once("Sneeze", Common.Sneeze, voice => voice.ColoringPlayRandomSneeze()),

            Once("JumpToBoat", FinishMoves.JumpToBoat, voice => voice.PlayRandomTakeWing()),
        ],
    };

    /// <summary>
    /// Makes an act that needs no reason to last: its way back to Sitting has no condition, so
    /// nobody has to reset a parameter to end it. From Sitting the moods are tried anew, so if he
    /// gets his cake while isFastest holds, he goes from Cake through Sitting to Fastest. Some
    /// clips serve two states with different voices, as Common.Jump does for Fun2 and Jump, so a
    /// change to such a clip shows in both.
    /// </summary>
    private static MachineState Once(string name, Clip clip, Action<HeroSound> say) =>
        new(name, clip) { Behaviours = [new Says(say)], Transitions = [new(Sitting) { Blend = 0.25f }] };
}
