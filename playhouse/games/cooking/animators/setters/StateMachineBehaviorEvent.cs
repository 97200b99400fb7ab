namespace Playhouse.Games.Cooking;

/// <summary>When a behavior of a state acts.</summary>
public enum StateMachineBehaviorEvent
{
    OnEnter,
    OnExit,
}
