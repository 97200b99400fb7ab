namespace Playhouse.Games.Cooking;

/// <summary>The way out of the hatch leads from state to state, and each step is asked for. Back it goes by itself.</summary>
internal static class MouseStateMachine
{
    public const string Home = "Home";
    public const string Peek = "Peek";
    public const string ClimbOut = "ClimbOut";
    public const string Dance = "Dance";
    public const string ClimbIn = "ClimbIn";

    public static AnimatorMachine Make() => new()
    {
        Parameters = [Parameter.Trigger(Peek), Parameter.Trigger(ClimbOut), Parameter.Trigger(Dance)],
        States =
        [
            new(Home, MouseAnimations.Home) { Transitions = [new(Peek, Peek)] },
            new(Peek, MouseAnimations.Peeks) { Transitions = [new(ClimbOut, ClimbOut) { ExitTime = 1 }, Unasked(Home)] },
            new(ClimbOut, MouseAnimations.ClimbsOut) { Transitions = [new(Dance, Dance) { ExitTime = 1 }, Unasked(ClimbIn)] },
            new(Dance, MouseDanceAnimations.All[0]) { Transitions = [new(ClimbIn)] },
            new(ClimbIn, MouseAnimations.ClimbsIn) { Transitions = [new(Peek, Peek) { ExitTime = 1 }, new(Home)] },
        ],
    };

    /// <summary>A transition to where it goes if no next step is asked for within a short time.</summary>
    private static Transition Unasked(string state) => new(state) { ExitTime = 1.5f, Blend = 0.25f };
}
