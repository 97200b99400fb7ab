namespace Playhouse.Games.Cooking;

/// <summary>Finds ways through the states of a machine.</summary>
public interface IStatesPathFinder
{
    /// <returns>The states from the source through the whole sequence; empty when one of them can't be reached.</returns>
    AnimatorState[] FindPath(AnimatorState sourceState, List<AnimatorState> stateSequence, int layerIndex);
}
