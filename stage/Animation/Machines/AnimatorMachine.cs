namespace Stage;

/// <summary>
/// A state machine of movements: the states of a kind of figure and the transitions between them. Written once beside the figure and shared
/// by all of its animators.
/// </summary>
public sealed class AnimatorMachine : ICopiedByReference
{
    private MachineLayer[]? _layers;

    public Parameter[] Parameters { get; init; } = [];

    /// <summary>The states of the first layer. The first one is the entry.</summary>
    public MachineState[] States { get; init; } = [];

    /// <summary>Transitions out of every state of the first layer; they are looked at before the state's own.</summary>
    public Transition[] FromAny { get; init; } = [];

    /// <summary>Layers that are played over the first one, each over those before it.</summary>
    public MachineLayer[] Above { get; init; } = [];

    /// <summary>All layers; the first is called "Base".</summary>
    public IReadOnlyList<MachineLayer> Layers => _layers ??= Join();

    /// <summary>
    /// A figure that rests in one state and reacts with the others: each has a trigger of its own name,
    /// is played once and leads back, unless its clip <see cref="Clip.StaysAtEnd"/>.
    /// </summary>
    public static AnimatorMachine Reactions(MachineState rest, params MachineState[] reactions) => new()
    {
        Parameters = [.. reactions.Select(r => Parameter.Trigger(r.Name))],
        States = [rest, .. reactions.Select(r => r.Clip.Loops || r.Clip.StaysAtEnd ? r : LeadingTo(rest, r))],
        FromAny = [.. reactions.Select(r => new Transition(r.Name, r.Name))],
    };

    public bool Has(NameId state) => Layers.Any(l => l.Find(state) != null);

    internal int IndexOf(NameId parameter)
    {
        for (var i = 0; i < Parameters.Length; i++)
            if (Parameters[i].Id == parameter)
                return i;
        return -1;
    }

    private static MachineState LeadingTo(MachineState rest, MachineState reaction) =>
        reaction with { Transitions = [.. reaction.Transitions, new Transition(rest.Name)] };

    private MachineLayer[] Join()
    {
        MachineLayer[] layers = [new("Base", States) { FromAny = FromAny }, .. Above];
        foreach (var layer in layers)
        {
            if (layer.States.Length == 0)
                throw new InvalidOperationException($"Layer \"{layer.Name}\" of a machine has no state: it needs one to begin with");
            Check(layer, layer.FromAny);
            foreach (var state in layer.States)
            {
                Check(layer, state.Transitions);
                if (state.TimeParameter is { } parameter && IndexOf(parameter) < 0)
                    throw new InvalidOperationException($"State \"{state.Name}\" follows \"{parameter}\", which is no parameter");
                if (state.SpeedParameter is { } speed && IndexOf(speed) < 0)
                    throw new InvalidOperationException($"State \"{state.Name}\" takes its speed from \"{speed}\", which is no parameter");
            }
        }
        return layers;
    }

    private void Check(MachineLayer layer, Transition[] transitions)
    {
        foreach (var transition in transitions)
        {
            if (layer.Find(transition.To) == null)
            {
                throw new InvalidOperationException(
                    $"A transition leads to \"{transition.To}\", which layer \"{layer.Name}\" doesn't list");
            }
            foreach (var condition in transition.Conditions)
                if (IndexOf(condition.Parameter) < 0)
                {
                    throw new InvalidOperationException(
                        $"The transition to \"{transition.To}\" asks for \"{condition.Parameter}\", which is no parameter");
                }
        }
    }
}
