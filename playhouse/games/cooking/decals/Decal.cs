using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>A mark that food leaves, with an action and an object for each of its states.</summary>
public sealed class Decal : Component, IDecalBehaviour
{
    internal IAction[] _actions = [];
    internal SceneObject[] _states = [];
    internal readonly SceneEvent _overlapped = new();

    private int _currentState = -1;

    public bool IsLastState() => _currentState >= _actions.Length - 1;

    public SceneObject ActivateNextState()
    {
        _currentState = (_currentState + 1) % _actions.Length;
        _actions[_currentState].DoAction();
        return _states[_currentState];
    }

    public void ResetStateCounter() => _currentState = -1;

    public void OverlapByNextDecal() => _overlapped.Raise();
}
