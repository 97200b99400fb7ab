namespace Playhouse.Games.Cooking;

/// <summary>Shows one picture of a bucket at a time.</summary>
public sealed class BucketStateChanger : Component
{
    internal SceneObject[] _states = [];

    /// <summary>None for a number that has no picture.</summary>
    public void SetActiveState(int stateId)
    {
        for (var i = 0; i < _states.Length; i++)
            _states[i].Active = i == stateId;
    }
}
