namespace Stage;

/// <summary>States of which one is played at a time, over those of the layers before.</summary>
public sealed class MachineLayer(string name, params MachineState[] states) : ICopiedByReference
{
    public string Name { get; } = name;

    /// <summary>The first one is the entry.</summary>
    public MachineState[] States { get; } = states;

    /// <summary>Transitions out of every state; they are looked at before the state's own.</summary>
    public Transition[] FromAny { get; init; } = [];

    /// <summary>How much of it is seen at the start, 0..1.</summary>
    public float Weight { get; init; } = 1;

    internal MachineState? Find(NameId state)
    {
        foreach (var listed in States)
            if (listed.Id == state)
                return listed;
        return null;
    }
}
