/*
 * Joins the shortest ways between consecutive states into one path. FindSinglePath takes a direct
 * transition if there is one; otherwise Measure searches the layer breadth first from the source
 * and notes distances and predecessors in _pathHelper, from which the way is read backwards. Each
 * search clears that table, so it describes only the latest one.
 */
namespace Playhouse.Games.Cooking;

/// <summary>Finds the shortest way from state to state.</summary>
public sealed class StatesPathFinder : Component, IStatesPathFinder
{
    internal AnimatorData _data = null!;

    private readonly Dictionary<string, PathHelper> _pathHelper = [];

    public AnimatorState[] FindPath(AnimatorState sourceState, List<AnimatorState> stateSequence, int layerIndex)
    {
        List<AnimatorState> path = [sourceState];
        foreach (var target in stateSequence)
        {
            var leg = FindSinglePath(path[^1], target, layerIndex);
            if (leg is [])
                return [];
            // Each leg begins with the state on which the path ends, so that one is left out: A, B
            // and then B, C become A, B, C.
            path.AddRange(leg[1..]);
        }
        return [.. path];
    }

    public AnimatorState[] FindSinglePath(AnimatorState sourceState, AnimatorState destinationState, int layerIndex)
    {
        // A state that leads to itself is entered again this way. Without such a transition, a
        // search for the source itself finds distance 0 and gives a path of that one state, which
        // adds no step.
        if (IsReachableFromState(sourceState, destinationState))
            return [sourceState, destinationState];

        Measure(sourceState, layerIndex);
        if (_pathHelper[destinationState.Name].Distance == PathHelper.Unvisited)
            return [];
        List<AnimatorState> path = [destinationState];
        // Distance falls by 1 with each step back, and the source, at 0, ends the loop.
        while (_pathHelper[path[^1].Name] is { Distance: > 0 } helper)
            path.Add(_data.CachedLayers[layerIndex].States.First(state => state.Name == helper.From));
        path.Reverse();
        return [.. path];
    }

    /// <summary>Whether the destination can be reached in one step.</summary>
    public bool IsReachableFromState(AnimatorState sourceState, AnimatorState destinationState) =>
        sourceState.TransitionTo(destinationState) != null;

    /// <summary>Notes how many steps each state of the layer is away from the source, and from where it is reached.</summary>
    private void Measure(AnimatorState source, int layerIndex)
    {
        _pathHelper.Clear();
        foreach (var state in _data.CachedLayers[layerIndex].States)
            _pathHelper[state.Name] = new PathHelper();

        _pathHelper[source.Name].Distance = 0;
        var queue = new Queue<string>([source.Name]);
        // The queue hands out states in order of distance, so the first visit to a state is by a
        // shortest way. Visited states are not queued again, which also ends circles.
        while (queue.TryDequeue(out var name))
            foreach (var neighbor in _data.CachedLayerAdjacencyLists[layerIndex].States[name])
                if (_pathHelper[neighbor.Name] is { Distance: PathHelper.Unvisited } helper)
                {
                    (helper.From, helper.Distance) = (name, _pathHelper[name].Distance + 1);
                    queue.Enqueue(neighbor.Name);
                }
    }
}
