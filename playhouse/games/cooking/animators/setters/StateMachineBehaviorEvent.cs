namespace Playhouse.Games.Cooking;

/// <summary>When a behaviour of a state acts.</summary>
public enum StateMachineBehaviorEvent
{
    OnEnter,
    OnExit,
}
