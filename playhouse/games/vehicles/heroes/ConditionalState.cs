namespace Playhouse.Games.Vehicles;

/// <summary>A state of a hero's animator that lasts as long as a parameter is set.</summary>
/// <param name="Reason">A parameter of his machine.</param>
/// <param name="Say">What he says as it begins.</param>
internal sealed record ConditionalState(string Name, string Reason, Clip Clip, Action<HeroSound>? Say = null)
{
    /// <summary>The condition that chooses it among moods of the same reason. Null for the last of them.</summary>
    public string? Choice { get; init; }

    /// <summary>Rounds of its clip that are seen, however soon its reason ends.</summary>
    public float AtLeast { get; init; }

    /// <summary>A tap may interrupt it.</summary>
    public bool IsIdle { get; init; }

    public StateBehaviour[] Behaviours { get; init; } = [];

    /// <summary>Where it leads while its reason lasts.</summary>
    public Transition[] Next { get; init; } = [];

    public Transition Begin => new(Name, Choice is { } choice ? [Reason, choice] : [Reason]) { Blend = 0.2f };

    /// <summary>Each mood gives way to those before it, and ends where it began.</summary>
    /// <param name="rest">The state in which he has no reason for anything.</param>
    public static MachineState[] AsStates(IReadOnlyList<ConditionalState> states, string rest) =>
        [.. states.Select(state => state.AsState(states, rest))];

    private MachineState AsState(IReadOnlyList<ConditionalState> states, string rest) => new(Name, Clip)
    {
        Tag = IsIdle ? "Idle" : "",
        Behaviours = Say is { } say ? [new HeroSoundOnEnter(say), .. Behaviours] : Behaviours,
        Transitions =
        [
            .. states.TakeWhile(other => other.Reason != Reason).Select(other => other.Begin),
            new(rest, $"!{Reason}") { ExitTime = AtLeast, Blend = 0.25f },
            .. Next,
        ],
    };
}
