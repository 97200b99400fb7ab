namespace Stage;

/// <summary>A named state of a figure and the movement that it plays.</summary>
public sealed record MachineState : ICopiedByReference
{
    /// <param name="clip">Left out, the ready movement that the name suggests is played.</param>
    public MachineState(string name, Clip? clip = null)
    {
        Name = name;
        Id = name;
        Clip = clip ?? Movements.Nearest(name);
    }

    public string Name { get; }

    public NameId Id { get; }

    public string Tag { get; init; } = "";

    public Clip Clip { get; }

    public float Speed { get; init; } = 1;

    /// <summary>A parameter that multiplies <see cref="Speed"/> at any time; at 0 the movement stands still.</summary>
    public NameId? SpeedParameter { get; init; }

    /// <summary>
    /// A parameter that blends the clip's poses over 0..1, in place of time: a bend, a lean, a filling cup. With a length of 1
    /// the keys stand at its values: <c>Clip.Turn("body", (0, 20), (0.5f, 0), (1, -20))</c>.
    /// </summary>
    public NameId? TimeParameter { get; init; }

    /// <summary>The first whose conditions hold is taken.</summary>
    public Transition[] Transitions { get; init; } = [];

    public StateBehaviour[] Behaviours { get; init; } = [];

    public static implicit operator MachineState(string name) => new(name);
}
