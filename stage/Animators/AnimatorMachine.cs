namespace Stage;

/// <summary>
/// The states of a kind of figure, and the ways between them. Written once beside the figure and shared by all of its animators.
/// </summary>
public sealed class AnimatorMachine : IShared
{
    public AnimatorMachine(Parameter[] parameters, params MachineLayer[] layers)
    {
        Parameters = parameters;
        Layers = layers;
        foreach (var layer in layers)
        {
            Check(layer, layer.FromAny);
            foreach (var state in layer.States)
                Check(layer, state.Transitions);
        }
    }

    /// <summary>A machine with one layer.</summary>
    public AnimatorMachine(Parameter[] parameters, MachineState[] states, params Transition[] fromAny)
        : this(parameters, new MachineLayer("Base", states) { FromAny = fromAny }) { }

    public IReadOnlyList<Parameter> Parameters { get; }

    public IReadOnlyList<MachineLayer> Layers { get; }

    /// <summary>
    /// A figure that rests in one state and reacts with the others: each has a trigger of its own name,
    /// is played once and leads back.
    /// </summary>
    public static AnimatorMachine Reactions(MachineState rest, params MachineState[] reactions) => new(
        [.. reactions.Select(r => Parameter.Trigger(r.Name))],
        [rest, .. reactions.Select(r => r.Clip.Loops ? r : r with { Transitions = [.. r.Transitions, new Transition(rest.Name)] })],
        [.. reactions.Select(r => new Transition(r.Name, r.Name))]);

    public bool Has(NameId state) => Layers.Any(l => l.Find(state) != null);

    internal int IndexOf(NameId parameter)
    {
        for (var i = 0; i < Parameters.Count; i++)
            if (Parameters[i].Id == parameter)
                return i;
        return -1;
    }

    private void Check(MachineLayer layer, Transition[] transitions)
    {
        foreach (var transition in transitions)
        {
            if (layer.Find(transition.Target) == null)
                throw new ArgumentException($"A transition leads to \"{transition.To}\", which layer \"{layer.Name}\" doesn't list");
            foreach (var condition in transition.Conditions)
                if (IndexOf(condition.Id) < 0)
                    throw new ArgumentException($"The transition to \"{transition.To}\" asks for \"{condition.Parameter}\", which is no parameter");
        }
    }
}
