/*
 * Puts the driver's clips into one table of states, with the sounds that begin them and the
 * conditions that lead on. Driving is the hub: speed parameters lead out of it, and moods made by
 * Once, Idly, WhileSet or SpedUp lead back to it. Only the braking states, JumpOut and the final
 * poses go other ways. No transition here leads into JumpOut, StopEnter or single moods such as
 * Hello, so they have to be started from outside the table, by names that must then stay as they
 * are.
 */
using Playhouse.Games.Vehicles;
using static Playhouse.Games.Cars.DriverClipBuilder;

namespace Playhouse.Games.Cars;

/// <summary>All that the driver does, and what leads from one to the other.</summary>
internal static class DriverStateMachine
{
    /// <summary>Where every mood ends: he sits at the wheel and looks at the road.</summary>
    private const string Driving = "Driving";

    /// <summary>
    /// Has to stand above Machine: static members are filled from top to bottom, and Machine calls
    /// Once, which reads this. The states share this one array, so replace it in a state with
    /// "with" and do not change its contents.
    /// </summary>
    private static readonly Transition[] _drivesOn = [new(Driving) { Blend = 0.25f }];

    /// <summary>
    /// Final chooses the pose after JumpOut by its index in Poses: 0 is Cheer, 1 Bow, 2 Wave and 3
    /// Dance. Any other number leaves JumpOut without a way on. SpeedId is read only in Driving, so
    /// a change while he is in Speed or SpeedCheer does not swap them.
    /// </summary>
    public static AnimatorMachine Machine { get; } = new()
    {
        Parameters =
        [
            Parameter.Bool("Speed"), Parameter.Int("SpeedId"), Parameter.Bool("HighSpeed"), Parameter.Bool("SpeedRear"),
            Parameter.Bool("StopExit"), Parameter.Int("Final"),
        ],
        States =
        [
            new(Driving, DriverRoadAnimations.Driving)
            {
                // The tag that Idly gives too, so a tap may interrupt plain driving as well.
                Tag = "Idle",
                Transitions =
                [
                    new("HighSpeed", "HighSpeed") { Blend = 0.3f },
                    new("Speed", "Speed", "SpeedId == 0") { Blend = 0.3f },
                    new("SpeedCheer", "Speed", "SpeedId == 1") { Blend = 0.3f },
                    new("SpeedRear", "SpeedRear") { Blend = 0.3f },
                ],
            },
            SpedUp("Speed", DriverRoadAnimations.Speed),
            SpedUp("SpeedCheer", DriverRoadAnimations.SpeedCheer, voice => voice.PlayRandomJoy()),
            WhileSet("HighSpeed", "HighSpeed", DriverRoadAnimations.HighSpeed),
            WhileSet("SpeedRear", "SpeedRear", Common.SpeedRear),

            new("StopEnter", DriverRoadAnimations.StopEnter) { Transitions = [new("StopInside")] },
            new("StopInside", DriverRoadAnimations.StopInside) { Transitions = [new("StopExit", "StopExit") { ExitTime = 1 }] },
            Once("StopExit", DriverRoadAnimations.StopExit),
            Once("BreathShort", DriverRoadAnimations.BreathShort),
            Once("Hello", Common.Hello, voice => voice.PlayRandomHi()),
            Once("Scary1", Common.Scary1, voice => voice.PlayRandomFear()),
            Once("Scary2", Common.Scary2, voice => voice.PlayRandomScare()),
            Once("BadRoad", DriverBumpAnimations.BadRoad),
            Once("Stun", DriverBumpAnimations.Stun, voice => voice.PlayRandomStars()),
            Once("Cake", Common.Cake, voice => voice.PlayRandomEating()),

            Once("Whistles", Common.Whistles, voice => voice.PlayRandomWhistle()),
            Once("Yawns", Common.Yawns, voice => voice.PlayRandomYawn()),
            Idly("LookUp", DriverIdleAnimations.LookUp),
            Idly("LookUp3", DriverIdleAnimations.LookUp3),
            Idly("LookUp4x3", DriverIdleAnimations.LookUp4x3),

            Once("Smile", Common.Smile, voice => voice.ColoringPlayRandomLike()),
            Once("Wow", Common.Wow, voice => voice.ColoringPlayRandomWow()),
            Once("Cough", Common.Cough, voice => voice.ColoringPlayRandomCough()),
            Once("Sneeze", Common.Sneeze, voice => voice.ColoringPlayRandomSneeze()),
            Once("No", Common.No, voice => voice.PlayRandomNo()),
            Once("Jump", Common.Jump, voice => voice.PlayRandomJump()),
            Once("Laughing", Common.Laughing, voice => voice.PlayRandomLaught()),

            Once("BoringEnter", Common.BoringEnter, voice => voice.PlayRandomBoring()),
            Once("UnderWaterStart", Common.UnderWaterStart, voice => voice.PlayRandomUnderwater()),
            Once("OpenMouth", Common.OpenMouth, voice => voice.PlayRandomOpenMouth()),
            Once("Follow_Enter", Common.FollowEnter, voice => voice.ColoringPlayRandomFollowing()),

            new("JumpOut", DriverFinishAnimations.JumpOut)
            {
                Behaviours = [new HeroSoundOnEnter(voice => voice.PlayRandomJump())],
                Transitions =
                [
                    .. DriverFinishAnimations.Poses.Select((pose, i) => new Transition(pose.Name, $"Final == {i}") { ExitTime = 1 }),
                ],
            },
            .. DriverFinishAnimations.Poses.Select(InTheEnd),
        ],
    };

    /// <summary>
    /// Without a sound the state gets no behaviour and is silent. The way back to Driving has no
    /// condition, so no parameter needs to be set for it.
    /// </summary>
    private static MachineState Once(string name, Clip clip, Action<HeroSound>? say = null) =>
        new(name, clip) { Behaviours = say == null ? [] : [new HeroSoundOnEnter(say)], Transitions = _drivesOn };

    /// <summary>A pose that he keeps.</summary>
    private static MachineState InTheEnd(Clip pose) => Once(pose.Name, pose, voice => voice.PlayRandomLongJoy()) with { Transitions = [] };

    /// <summary>A movement that a tap may interrupt.</summary>
    private static MachineState Idly(string name, Clip clip) => Once(name, clip) with { Tag = "Idle" };

    /// <summary>
    /// Stays until the parameter is off again, and then goes to Driving only. If HighSpeed ends
    /// while Speed is still set, he passes through Driving and enters Speed or SpeedCheer from
    /// there.
    /// </summary>
    private static MachineState WhileSet(string name, string parameter, Clip clip, Action<HeroSound>? say = null) =>
        Once(name, clip, say) with { Transitions = [new(Driving, $"!{parameter}") { Blend = 0.3f }] };

    /// <summary>A mood of a quick car, which can become quicker still.</summary>
    private static MachineState SpedUp(string name, Clip clip, Action<HeroSound>? say = null)
    {
        // Both moods hang on the parameter "Speed", whatever their own name is; SpeedId has
        // already told them apart in Driving.
        var state = WhileSet(name, "Speed", clip, say);
        // Keeps the way back that WhileSet made and adds the one to HighSpeed. Setting only the
        // new one would leave him in this mood after the car has slowed down.
        return state with { Transitions = [.. state.Transitions, new("HighSpeed", "HighSpeed") { Blend = 0.3f }] };
    }
}
