/*
 * Builds the sailor's animator graph, with Sitting as the hub. Each entry of the ordered table of
 * moods supplies a Bool parameter through its reason, a transition out of Sitting through Begin,
 * and a state through AsStates, so a mood added there needs no second entry in the machine.
 * One-shot reactions are different: each needs a trigger, a FromAny entry and a state made by
 * Once, tied together only by equal strings. Those reactions can interrupt whatever he is doing,
 * and then lead back to Sitting, where the moods whose reasons still hold can begin again.
 */
using Playhouse.Games.Vehicles;
using static Playhouse.Games.Boats.SailorClipBuilder;

namespace Playhouse.Games.Boats;

/// <summary>All that the sailor does, and what leads from one to the other.</summary>
internal static class SailorStateMachine
{
    /// <summary>Where every mood ends: he looks ahead.</summary>
    private const string Sitting = "Sitting";

    /// <summary>The strongest first: each gives way to those before it.</summary>
    private static readonly ConditionalState[] _states =
    [
        new("ThrowsHat", "isFinish", SailorFinishAnimations.ThrowsHat, voice => voice.PlayRandomLongJoy()) { Choice = "random == 0" },
        new("Dances", "isFinish", SailorFinishAnimations.Dances, voice => voice.PlayRandomCheerful()),

        new("UnderWater", "isUnderWater", SailorSeaAnimations.UnderWater),
        new("Falls", "isFearing", Common.Scary2, voice => voice.PlayRandomScare()) { Choice = "random == 0", AtLeast = 0.7f },
        new("HidesEyes", "isFearing", SailorSeaAnimations.HidesEyes, voice => voice.PlayRandomFear()) { AtLeast = 3 },
        new("OpenMouth", "isOpenMouth", Common.OpenMouth, voice => voice.PlayRandomOpenMouth()),
        new("LooksBack", "isMovedBack", Common.SpeedRear, voice => voice.PlayRandomOught()),
        new("Fastest", "isFastest", SailorSeaAnimations.Fastest, voice => voice.PlayRandomJoy()),
        new("WhaleFun", "isWhaleFun", SailorSeaAnimations.WhaleFun, voice => voice.PlayRandomLaught()),

        new("BoringEnter", "isBored", Common.BoringEnter, voice => voice.PlayRandomBoring())
        {
            Next =
            [
                new("Waves", "random == 0") { ExitTime = 1 },
                new("Whistles", "random == 1") { ExitTime = 1 },
                new("Drums"),
            ],
        },
        new("Waves", "isBored", Common.Hello, voice => voice.PlayRandomHi()) { Next = [new("BoringEnter")] },
        new("Whistles", "isBored", Common.Whistles, voice => voice.PlayRandomWhistle()) { Next = [new("BoringEnter")] },
        new("Drums", "isBored", SailorIdleAnimations.Drums, voice => voice.PlayRandomCheerful()) { Next = [new("BoringEnter")] },

        new("Follow_Enter", "IsFollowingColoring", Common.FollowEnter, voice => voice.ColoringPlayRandomFollowing())
        {
            Next = [new("Follow_Inside") { ExitTime = 0.3f }],
        },
        new("Follow_Inside", "IsFollowingColoring", Common.FollowInside),
        new("Coloring", "IsInColoring", Common.Coloring) { IsIdle = true, Next = [new("Naps") { ExitTime = 3 }] },
        new("Naps", "IsInColoring", SailorIdleAnimations.Dozes,
            voice => voice.ColoringPlayRandomBoring()) { IsIdle = true, Next = [new("Coloring")] },
    ];

    /// <summary>
    /// Must stay below _states, because static initializers run from top to bottom and this one
    /// reads that array. Distinct is needed since several moods share a reason: isBored stands in
    /// four entries but may become only one parameter. In FromAny the entries for one trigger go
    /// from narrow to broad, and the last, without a condition on random, takes what is left. With
    /// LikeColoring, random 1 fails Smile and matches Wow, while 3 fails the first three and ends
    /// in Jump. Moved to the front, Jump would fit every value and hide the others.
    /// </summary>
    public static AnimatorMachine Machine { get; } = new()
    {
        Parameters =
        [
            .. _states.Select(state => state.Reason).Distinct().Select(reason => Parameter.Bool(reason)), Parameter.Int("random"),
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
            new(Sitting, SailorSeaAnimations.Sitting) { Tag = "Idle", Transitions = [.. _states.Select(state => state.Begin)] },
            .. ConditionalState.AsStates(_states, Sitting),

            Once("UnderWaterStart", Common.UnderWaterStart, voice => voice.PlayRandomUnderwater()),
            Once("Spattering", SailorSeaAnimations.Spattering, voice => voice.PlayRandomShake()),
            Once("SevereFright", Common.Scary1, voice => voice.PlayRandomScare()),
            Once("Cake", Common.Cake, voice => voice.PlayRandomEating()),
            Once("Eats", Common.Eats, voice => voice.PlayRandomEating()),
            Once("Fun", SailorSeaAnimations.WhaleFun, voice => voice.PlayRandomCheerful()),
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

            Once("JumpToBoat", SailorFinishAnimations.JumpToBoat, voice => voice.PlayRandomTakeWing()),
        ],
    };

    /// <summary>
    /// Makes a state that speaks on entering and whose one transition, without any condition,
    /// blends back into Sitting. The name is kept apart from the clip so that one clip can serve
    /// several states with different voices: Fun2 and Jump both play Common.Jump, but one calls
    /// PlayRandomJoy and the other ColoringPlayRandomGlad2. The name has to equal the target
    /// written in FromAny, and it may not repeat one from the table of moods.
    /// </summary>
    private static MachineState Once(string name, Clip clip, Action<HeroSound> say) =>
        new(name, clip) { Behaviours = [new HeroSoundOnEnter(say)], Transitions = [new(Sitting) { Blend = 0.25f }] };
}
