/*
 * Decides what the pilot does by joining the clips of the three animation classes to states,
 * sounds and transitions. Lasting conditions come from the ordered table, whose rows yield Bool
 * parameters, the ways out of Flying and the states themselves. Single events come as triggers
 * through FromAny and play an act made by Once, which leads back to Flying, directly or, for Eat,
 * by way of Lick. Machine is built once, on first use of the class, and needs the table to be
 * initialised above it.
 */
using Playhouse.Games.Vehicles;
using static Playhouse.Games.Planes.PilotClipBuilder;

namespace Playhouse.Games.Planes;

/// <summary>All that the pilot does, and what leads from one to the other.</summary>
internal static class PilotStateMachine
{
    /// <summary>The states in which he is bumped.</summary>
    public const int Clashes = 3;

    /// <summary>Marks the states in which he has time for a greeting.</summary>
    public const string Idle = "Idle";

    /// <summary>
    /// Serves as trigger and as state name, so code that sets the trigger and code that asks for
    /// the state can use the same constant.
    /// </summary>
    public const string Sneeze = "Sneeze";
    /// <summary>
    /// Trigger and state in one, like Sneeze. The state plays Blushes with the reaction Blushed,
    /// and setting the trigger can start it from any state.
    /// </summary>
    public const string Blush = "Blush";
    /// <summary>
    /// The resting state: it carries the Idle tag, offers the way into each row of the table, and
    /// is where acts return.
    /// </summary>
    public const string Flying = "Flying";
    /// <summary>
    /// Only the name of a state, not a parameter: he comes here while the Bool IsHolding is set and
    /// no stronger row applies.
    /// </summary>
    public const string Hold = "Hold";

    /// <summary>
    /// Trigger, first state and common tag of the bumps. A fourth bump needs a state with this tag,
    /// an entry in FromAny before the one without a number, and a higher Clashes.
    /// </summary>
    private const string Clash = "Clash";

    /// <summary>The strongest first: each gives way to those before it.</summary>
    private static readonly ConditionalState[] _states =
    [
        new("Walks", "IsWalking", PilotRoadAnimations.Walks),
        new("StayFront", "StayFront", PilotRoadAnimations.Stands) { IsIdle = true },

        new("Fast", "IsFast", PilotFlightAnimations.Fast)
        {
            Choice = "SpeedID == 0",
            Behaviours = [new PilotSoundOnEnter(HeroReaction.Wow)],
        },
        new("Fast2", "IsFast", PilotFlightAnimations.Fast2) { Behaviours = [new PilotSoundOnEnter(HeroReaction.Wow2)] },
        new("Dives", "IsFlyingDown", PilotFlightAnimations.Dives)
        {
            AtLeast = 1,
            Behaviours = [new PilotSoundOnEnter(HeroReaction.FliesDown)],
        },
        new(Hold, "IsHolding", PilotFlightAnimations.Holds) { Behaviours = [new HoldSounds()] },

        new("Follow_Enter", "IsFollowingColoring", Common.FollowEnter)
        {
            Behaviours = [new PilotSoundOnEnter(HeroReaction.ColoringFollowing)],
            Next = [new("Follow_Inside") { ExitTime = 0.3f }],
        },
        new("Follow_Inside", "IsFollowingColoring", Common.FollowInside),
        new("Coloring", "IsInColoring", Common.Coloring) { IsIdle = true },

        new("Dreams", "IsSad", PilotFlightAnimations.Dreams) { IsIdle = true, Next = [new("Hums") { ExitTime = 1 }] },
        new("Hums", "IsSad", PilotFlightAnimations.Hums)
        {
            IsIdle = true,
            Behaviours = [new PilotSoundOnEnter(HeroReaction.Boring)],
            Next = [new("Dreams")],
        },
    ];

    /// <summary>
    /// The order within FromAny matters most for the Happy trigger. With HappyID 0 he plays the
    /// state Cheers while StayFront is off and the state Happy while it is on; with any other
    /// HappyID he plays Happy2. Mind the names: the state Cheers uses the clip from
    /// PilotFlightAnimations, and the state Happy uses the Cheers of PilotRoadAnimations. The
    /// condition on StayFront reads a parameter that exists only because a row of the table has it
    /// as its reason, so removing that row would break this choice too.
    /// </summary>
    public static AnimatorMachine Machine { get; } = new()
    {
        Parameters =
        [
            .. _states.Select(state => state.Reason).Distinct().Select(reason => Parameter.Bool(reason)),
            .. AsTriggers("Laugh", Clash, "Stunning", "Tap", "Turn", "Happy", "Jump", "HelloColoring", "LikeColoring", "DontLikeColoring"),
            .. AsTriggers("OpenMouth", "CloseMouth", "No", "Eat", "JellyInTrigger", ConstantsPlanes.pepperTrigger, Sneeze, Blush),
            Parameter.Int("SpeedID"), Parameter.Int("LaughID"), Parameter.Int("ClashAnimChoice"), Parameter.Int("PlaneTurnAnimChoice"),
            Parameter.Int("HappyID"), Parameter.Int("Random"),
        ],
        FromAny =
        [
            new("Jump", "Jump"), new("Stunned", "Stunning"), new("Jelly", "JellyInTrigger"),
            new(ConstantsPlanes.pepperStateName, ConstantsPlanes.pepperTrigger),
            new(Clash, Clash, "ClashAnimChoice == 0"), new("Clash2", Clash, "ClashAnimChoice == 1"), new("Clash3", Clash),
            new(Sneeze, Sneeze), new(Blush, Blush), new("Eat", "Eat"), new("OpenMouth", "OpenMouth"), new("No", "No"),
            new("Laugh", "Laugh", "LaughID == 0"), new("Laugh2", "Laugh", "LaughID == 1"), new("Laugh3", "Laugh"),
            new("Turn", "Turn", "PlaneTurnAnimChoice == 0"), new("Turn2", "Turn", "PlaneTurnAnimChoice == 1"), new("Turn3", "Turn"),
            new("Cheers", "Happy", "!StayFront", "HappyID == 0"), new("Happy", "Happy", "HappyID == 0"), new("Happy2", "Happy"),
            new("Tap", "Tap"), new("Hello", "HelloColoring"), new("DontLike", "DontLikeColoring"),
            new("Smile", "LikeColoring", "Random == 0"), new("Wow", "LikeColoring", "Random == 1"),
            new("Laughing", "LikeColoring", "Random == 2"), new("JumpForJoy", "LikeColoring"),
        ],
        States =
        [
            new(Flying, PilotFlightAnimations.Flying) { Tag = Idle, Transitions = [.. _states.Select(state => state.Begin)] },
            .. ConditionalState.AsStates(_states, Flying),

            Once("Laugh", Common.Laughing, HeroReaction.Happy),
            Once("Laugh2", PilotReactionAnimations.Giggles, HeroReaction.Happy),
            Once("Laugh3", PilotReactionAnimations.Drums, HeroReaction.Happy),
            Once("LaughShort", PilotReactionAnimations.LaughShort, HeroReaction.Happy),
            Once(Clash, PilotReactionAnimations.CapSlips, HeroReaction.Clash) with { Tag = Clash },
            Once("Clash2", PilotReactionAnimations.Shakes, HeroReaction.Clash) with { Tag = Clash },
            Once("Clash3", PilotReactionAnimations.Puffs, HeroReaction.Clash) with { Tag = Clash },
            Once("Stunned", PilotReactionAnimations.Stunned, HeroReaction.Stun),
            Once("Jelly", PilotReactionAnimations.InJelly, HeroReaction.Wow),
            Once(ConstantsPlanes.pepperStateName, PilotReactionAnimations.Pepper, HeroReaction.Sneezes),
            Once("Tap", PilotFlightAnimations.Tapped, HeroReaction.ColoringHello),
            Once("Turn", PilotFlightAnimations.Turn1, HeroReaction.PlaneTurns),
            Once("Turn2", PilotFlightAnimations.Turn2, HeroReaction.TurnPlane),
            Once("Turn3", PilotFlightAnimations.Turn3, HeroReaction.TurnPlane2),

            Once("Eat", Common.Eats, HeroReaction.Eat) with
            {
                Behaviours = [new PilotSoundOnEnter(HeroReaction.Eat), new CrumbsOnEnter()],
                Transitions = [new("Lick") { ExitTime = 0.85f, Blend = 0.1f }],
            },
            Once("Lick", PilotReactionAnimations.Licks, HeroReaction.Lick),
            Once(Blush, PilotReactionAnimations.Blushes, HeroReaction.Blushed),
            Once("OpenMouth", Common.OpenMouth, HeroReaction.Wow) with
            {
                Transitions = [new(Flying, "CloseMouth"), new(Flying) { ExitTime = 3 }],
            },
            Once("No", Common.No, HeroReaction.No),

            Once("Hello", Common.Hello, HeroReaction.ColoringHello),
            Once("Smile", Common.Smile, HeroReaction.ColoringLike),
            Once("Wow", Common.Wow, HeroReaction.ColoringWow),
            Once("Laughing", Common.Laughing, HeroReaction.ColoringGlad1),
            Once("JumpForJoy", Common.Jump, HeroReaction.ColoringGlad2),
            Once("DontLike", Common.DontLike, HeroReaction.ColoringDontLike),
            Once("Cough", Common.Cough, HeroReaction.ColoringCough),
            Once(Sneeze, Common.Sneeze, HeroReaction.ColoringSneeze),

            Once("Jump", PilotRoadAnimations.Jumps, HeroReaction.Wow),
            Once("Cheers", PilotFlightAnimations.Cheers, HeroReaction.FrontHappy),
            Once("Happy", PilotRoadAnimations.Cheers, HeroReaction.FrontHappy),
            Once("Happy2", PilotRoadAnimations.FliesAgain, HeroReaction.FrontHappy),
        ],
    };

    /// <summary>
    /// Spares the lists above a Parameter.Trigger for each name. A name given twice would be
    /// declared twice, since nothing here removes duplicates as Distinct does for the reasons.
    /// </summary>
    private static IEnumerable<Parameter> AsTriggers(params string[] names) => names.Select(Parameter.Trigger);

    /// <summary>
    /// Makes an act that sounds its reaction on entering and then blends back to Flying. Whatever a
    /// with expression sets replaces what is given here. Eat replaces both lists, so its sound
    /// comes from its own Behaviours and not from the argument, and its only listed way out is to
    /// Lick at ExitTime 0.85; Lick keeps the usual return. The bumps set only Tag and so keep both
    /// lists.
    /// </summary>
    private static MachineState Once(string name, Clip clip, HeroReaction reaction) =>
        new(name, clip) { Behaviours = [new PilotSoundOnEnter(reaction)], Transitions = [new(Flying) { Blend = 0.25f }] };
}
