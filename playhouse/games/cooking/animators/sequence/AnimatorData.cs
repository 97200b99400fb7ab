/*
 * Turns an AnimatorMachine into plain records in which transitions and conditions point to states
 * and parameters by name instead of by id. Of copies the parameters' defaults, then builds each
 * layer's states with their transitions, and after that the lists of neighbors, since these are
 * found by asking finished states for a way to one another. The path finder walks those lists, the
 * player looks up states in the layers, and the configurator reads the parameters.
 */
namespace Playhouse.Games.Cooking;

/// <summary>A machine as a map, on which ways from state to state are found.</summary>
public sealed class AnimatorData : ICopiedByReference
{
    public AnimatorParametersContainer AnimatorParametersContainer { get; } = new();

    public List<AnimatorLayer> CachedLayers { get; set; } = [];

    /// <summary>One for each layer, in the same order.</summary>
    public List<LayerAdjacencyList> CachedLayerAdjacencyLists { get; set; } = [];

    public List<RandomClipData> RandomClips { get; init; } = [];

    public static AnimatorData Of(AnimatorMachine machine, params RandomClipData[] randomClips)
    {
        var data = new AnimatorData { RandomClips = [.. randomClips] };
        foreach (var parameter in machine.Parameters)
            data.AnimatorParametersContainer.Parameters[parameter.Name] = ValueOf(parameter);
        foreach (var source in machine.Layers)
        {
            var layer = new AnimatorLayer(source.Name, [.. source.States.Select(state => StateOf(machine, source, state))]);
            data.CachedLayers.Add(layer);
            // State names are the keys, so two states of the same name in one layer would throw
            // here.
            data.CachedLayerAdjacencyLists.Add(
                new(layer.Name, layer.States.ToDictionary(state => state.Name, state => Neighbors(layer, state))));
        }
        return data;
    }

    /// <summary>
    /// Keeps the one default in three forms, of which ResetValue picks the one for the kind: 1
    /// becomes true, 1f and 1. The cast to int drops a fraction.
    /// </summary>
    private static ParameterValue ValueOf(Parameter parameter) =>
        new(parameter.Kind, parameter.Default != 0, (float)parameter.Default, (int)parameter.Default);

    private static AnimatorState StateOf(AnimatorMachine machine, MachineLayer layer, MachineState state)
    {
        // The duration is that at the state's own speed: a clip of 2 seconds at speed 2 lasts 1
        // second.
        return new(state.Name, state.Clip.Name, state.Clip.Length / state.Speed, All(state.Transitions), All(layer.FromAny));

        List<AnimatorTransition> All(Transition[] transitions) => [.. transitions.Select(way => TransitionOf(machine, layer, way))];
    }

    /// <summary>
    /// The target is looked up in the same layer, and First throws if no state there has the id. An
    /// exit time of 0 counts as none.
    /// </summary>
    private static AnimatorTransition TransitionOf(AnimatorMachine machine, MachineLayer layer, Transition transition) => new(
        layer.States.First(state => state.Id == transition.To).Name,
        [.. transition.Conditions.Select(condition => ConditionOf(machine, condition))],
        HasExitTime: transition.ExitTime > 0);

    private static AnimatorCondition ConditionOf(AnimatorMachine machine, Condition condition) => new(
        condition.Comparison switch
        {
            Comparison.Is => AnimatorTransitionConditionType.If,
            Comparison.IsNot => AnimatorTransitionConditionType.IfNot,
            Comparison.Greater => AnimatorTransitionConditionType.Greater,
            Comparison.Less => AnimatorTransitionConditionType.Less,
            Comparison.Equal => AnimatorTransitionConditionType.Equals,
            _ => AnimatorTransitionConditionType.NotEqual,
        },
        machine.Parameters.First(parameter => parameter.Id == condition.Parameter).Name,
        condition.Value);

    /// <summary>
    /// A state is its own neighbor if a transition leads back to it, which one from any state can
    /// do.
    /// </summary>
    private static List<AnimatorState> Neighbors(AnimatorLayer layer, AnimatorState state) =>
        [.. layer.States.Where(other => state.TransitionTo(other) != null)];
}
