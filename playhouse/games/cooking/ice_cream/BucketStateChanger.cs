namespace Playhouse.Games.Cooking;

/// <summary>Shows one picture of a bucket at a time.</summary>
public sealed class BucketStateChanger : Component
{
    internal SceneObject[] _states = [];

    /// <summary>Shows the picture with this number, and none when there is no such picture.</summary>
    public void SetActiveState(int stateId)
    {
        for (var i = 0; i < _states.Length; i++)
            _states[i].Active = i == stateId;
    }
}
