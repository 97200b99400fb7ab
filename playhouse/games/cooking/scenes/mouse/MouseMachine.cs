namespace Playhouse.Games.Cooking;

/// <summary>The way out of the hatch leads from state to state, and each step is asked for. Back it goes by itself.</summary>
internal static class MouseMachine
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
            new(Home, MouseMoves.Home) { Transitions = [new(Peek, Peek)] },
            new(Peek, MouseMoves.Peeks) { Transitions = [new(ClimbOut, ClimbOut) { After = 1 }, Unasked(Home)] },
            new(ClimbOut, MouseMoves.ClimbsOut) { Transitions = [new(Dance, Dance) { After = 1 }, Unasked(ClimbIn)] },
            new(Dance, MouseDances.All[0]) { Transitions = [new(ClimbIn)] },
            new(ClimbIn, MouseMoves.ClimbsIn) { Transitions = [new(Peek, Peek) { After = 1 }, new(Home)] },
        ],
    };

    /// <summary>It waits a little for the next step.</summary>
    private static Transition Unasked(string state) => new(state) { After = 1.5f, Blend = 0.25f };
}
