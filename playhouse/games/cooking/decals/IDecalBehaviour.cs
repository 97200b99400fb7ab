namespace Playhouse.Games.Cooking;

/// <summary>A mark that grows from state to state.</summary>
public interface IDecalBehaviour
{
    bool IsLastState();

    /// <returns>What shows the new state.</returns>
    SceneObject ActivateNextState();

    void ResetStateCounter();

    /// <summary>Called when another mark covers this one.</summary>
    void OverlapByNextDecal();
}
