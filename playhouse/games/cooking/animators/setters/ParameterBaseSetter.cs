/*
 * Compares each state callback with the one configured moment, so a subclass's UpdateParameter
 * runs either on entering or on leaving, and acts on the animator that made the call.
 */
namespace Playhouse.Games.Cooking;

/// <summary>Changes parameters of its own animator as a state comes or goes.</summary>
public abstract class ParameterBaseSetter : StateBehaviour
{
    internal StateMachineBehaviorEvent _stateEvent = StateMachineBehaviorEvent.OnEnter;

    public override void OnEnter(Animator animator)
    {
        if (_stateEvent == StateMachineBehaviorEvent.OnEnter)
            UpdateParameter(animator);
    }

    public override void OnExit(Animator animator)
    {
        if (_stateEvent == StateMachineBehaviorEvent.OnExit)
            UpdateParameter(animator);
    }

    protected abstract void UpdateParameter(Animator animator);
}
