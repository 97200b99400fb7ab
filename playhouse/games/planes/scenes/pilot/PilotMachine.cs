/*
 * Builds the animator machine that decides which clip the pilot plays and which voice goes with
 * it. Flying is the hub: its transitions are the Begin of each mood, in table order, and the short
 * acts made by Once lead back to it. Moods hang on lasting Bool parameters, while acts are started
 * by triggers through FromAny, from whatever state he is in. The mood table feeds the parameters,
 * the transitions out of Flying and the mood states, so a new row reaches all three. It must stay
 * above Machine, because static initialisers run from top to bottom and Machine reads it.
 */
using Playhouse.Games.Vehicles;
using static Playhouse.Games.Planes.PilotSeat;

namespace Playhouse.Games.Planes;

/// <summary>All that the pilot does, and what leads from one to the other.</summary>
internal static class PilotMachine
{
    /// <summary>The states in which he is bumped.</summary>
    public const int Clashes = 3;

    /// <summary>Marks the states in which he has time for a greeting.</summary>
    public const string Idle = "Idle";

    /// <summary>
    /// One word is the trigger, the target in FromAny and the name of the state, so a change here
    /// moves all three together and they cannot drift apart.
    /// </summary>
    public const string Sneeze = "Sneeze";

    /// <summary>
    /// Names the state that Once returns to and that Mood.AsStates is given. The state itself is
    /// made from the same constant, so these ways back keep pointing at a state that exists.
    /// </summary>
    private const string Flying = "Flying";
    /// <summary>
    /// Plays three parts: the trigger, the name of the first bumped state, and the tag that all
    /// three bumped states carry. Clash2 and Clash3 are told apart by name but found together by
    /// the tag.
    /// </summary>
    private const string Clash = "Clash";

    /// <summary>The strongest first: each gives way to those before it.</summary>
    private static readonly Mood[] _moods =
    [
        new("Walks", "IsWalking", RoadMoves.Walks),
        new("StayFront", "StayFront", RoadMoves.Stands) { IsIdle = true },

        new("Fast", "IsFast", FlightMoves.Fast) { Choice = "SpeedID == 0", Behaviours = [new Speaks(HeroReaction.Wow)] },
        new("Fast2", "IsFast", FlightMoves.Fast2) { Behaviours = [new Speaks(HeroReaction.Wow2)] },
        new("Dives", "IsFlyingDown", FlightMoves.Dives) { AtLeast = 1, Behaviours = [new Speaks(HeroReaction.FliesDown)] },
        new("Hold", "IsHolding", FlightMoves.Holds),

        new("Follow_Enter", "IsFollowingColoring", Common.FollowEnter)
        {
            Behaviours = [new Speaks(HeroReaction.ColoringFollowing)],
            Next = [new("Follow_Inside") { After = 0.3f }],
        },
        new("Follow_Inside", "IsFollowingColoring", Common.FollowInside),
        new("Coloring", "IsInColoring", Common.Coloring) { IsIdle = true },

        new("Dreams", "IsSad", FlightMoves.Dreams) { IsIdle = true, Next = [new("Hums") { After = 1 }] },
        new("Hums", "IsSad", FlightMoves.Hums) { IsIdle = true, Behaviours = [new Speaks(HeroReaction.Boring)], Next = [new("Dreams")] },
    ];

    /// <summary>
    /// Where one trigger has several outcomes, the entry without a number stands last and takes
    /// what the others leave: LaughID 0 gives Laugh, 1 gives Laugh2, and 2 or 7 gives Laugh3. Put
    /// first, it would fit every value and hide the rest. Fast and Fast2 share IsFast in the same
    /// way, with SpeedID 0 for the first. Such shared reasons are why Distinct is needed: eleven
    /// moods give eight Bool parameters, each declared once.
    /// </summary>
    public static AnimatorMachine Machine { get; } = new()
    {
        Parameters =
        [
            .. _moods.Select(mood => mood.Reason).Distinct().Select(reason => Parameter.Bool(reason)),
            .. AsTriggers("Laugh", Clash, "Stunning", "Tap", "Turn", "Happy", "Jump", "HelloColoring", "LikeColoring", "DontLikeColoring"),
            .. AsTriggers("OpenMouth", "CloseMouth", "No", "Eat", "JellyInTrigger", ConstantsPlanes.pepperTrigger, Sneeze),
            Parameter.Int("SpeedID"), Parameter.Int("LaughID"), Parameter.Int("ClashAnimChoice"), Parameter.Int("PlaneTurnAnimChoice"),
            Parameter.Int("HappyID"), Parameter.Int("Random"),
        ],
        FromAny =
        [
            new("Jump", "Jump"), new("Stunned", "Stunning"), new("Jelly", "JellyInTrigger"),
            new(ConstantsPlanes.pepperStateName, ConstantsPlanes.pepperTrigger),
            new(Clash, Clash, "ClashAnimChoice == 0"), new("Clash2", Clash, "ClashAnimChoice == 1"), new("Clash3", Clash),
            new(Sneeze, Sneeze), new("Eat", "Eat"), new("OpenMouth", "OpenMouth"), new("No", "No"),
            new("Laugh", "Laugh", "LaughID == 0"), new("Laugh2", "Laugh", "LaughID == 1"), new("Laugh3", "Laugh"),
            new("Turn", "Turn", "PlaneTurnAnimChoice == 0"), new("Turn2", "Turn", "PlaneTurnAnimChoice == 1"), new("Turn3", "Turn"),
            new("Cheers", "Happy", "!StayFront", "HappyID == 0"), new("Happy", "Happy", "HappyID == 0"), new("Happy2", "Happy"),
            new("Tap", "Tap"), new("Hello", "HelloColoring"), new("DontLike", "DontLikeColoring"),
            new("Smile", "LikeColoring", "Random == 0"), new("Wow", "LikeColoring", "Random == 1"),
            new("Laughing", "LikeColoring", "Random == 2"), new("JumpForJoy", "LikeColoring"),
        ],
        States =
        [
            new(Flying, FlightMoves.Flying) { Tag = Idle, Transitions = [.. _moods.Select(mood => mood.Begin)] },
            .. Mood.AsStates(_moods, Flying),

            Once("Laugh", Common.Laughing, HeroReaction.Happy),
            Once("Laugh2", FunMoves.Giggles, HeroReaction.Happy),
            Once("Laugh3", FunMoves.Drums, HeroReaction.Happy),
            Once("LaughShort", FunMoves.LaughShort, HeroReaction.Happy),
            Once(Clash, FunMoves.CapSlips, HeroReaction.Clash) with { Tag = Clash },
            Once("Clash2", FunMoves.Shakes, HeroReaction.Clash) with { Tag = Clash },
            Once("Clash3", FunMoves.Puffs, HeroReaction.Clash) with { Tag = Clash },
            Once("Stunned", FunMoves.Stunned, HeroReaction.Stun),
            Once("Jelly", FunMoves.InJelly, HeroReaction.Wow),
            Once(ConstantsPlanes.pepperStateName, FunMoves.Pepper, HeroReaction.Sneezes),
            Once("Tap", FlightMoves.Tapped, HeroReaction.ColoringHello),
            Once("Turn", FlightMoves.Turn1, HeroReaction.PlaneTurns),
            Once("Turn2", FlightMoves.Turn2, HeroReaction.TurnPlane),
            Once("Turn3", FlightMoves.Turn3, HeroReaction.TurnPlane2),

            Once("Eat", Common.Eats, HeroReaction.Eat) with { Behaviours = [new Speaks(HeroReaction.Eat), new Crumbles()] },
            Once("OpenMouth", Common.OpenMouth, HeroReaction.Wow) with
            {
                Transitions = [new(Flying, "CloseMouth"), new(Flying) { After = 3 }],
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

            Once("Jump", RoadMoves.Jumps, HeroReaction.Wow),
            Once("Cheers", FlightMoves.Cheers, HeroReaction.FrontHappy),
            Once("Happy", RoadMoves.Cheers, HeroReaction.FrontHappy),
            Once("Happy2", RoadMoves.FliesAgain, HeroReaction.FrontHappy),
        ],
    };

    /// <summary>
    /// Turns each name into a trigger parameter. Select does its work only when it is read, which
    /// the spread in Parameters does once, while Machine is being built.
    /// </summary>
    private static IEnumerable<Parameter> AsTriggers(params string[] names) => names.Select(Parameter.Trigger);

    /// <summary>
    /// Gives an act its usual shape: it speaks one reaction and has one way out, to Flying, with a
    /// blend of 0.25 and no condition. A with expression replaces a whole list and does not add to
    /// it. So Eat must name its Speaks again beside Crumbles, and OpenMouth, with its own
    /// Transitions, loses the usual way out and lists two others: the CloseMouth trigger, or After
    /// = 3.
    /// </summary>
    private static MachineState Once(string name, Clip clip, HeroReaction reaction) =>
        new(name, clip) { Behaviours = [new Speaks(reaction)], Transitions = [new(Flying) { Blend = 0.25f }] };
}
