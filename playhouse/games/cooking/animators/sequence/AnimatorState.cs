namespace Playhouse.Games.Cooking;

/// <summary>A state with all the ways out of it.</summary>
/// <param name="ClipDuration">Duration of the clip in seconds.</param>
/// <param name="AnyStateTransitions">Transitions that lead out of every state of the layer.</param>
public sealed record AnimatorState(
    string Name,
    string ClipName,
    float ClipDuration,
    List<AnimatorTransition> Transitions,
    List<AnimatorTransition> AnyStateTransitions)
{
    /// <summary>The way to another state in one step; those out of any state come first.</summary>
    public AnimatorTransition? TransitionTo(AnimatorState destination) =>
        AnyStateTransitions.Concat(Transitions).FirstOrDefault(t => t.DestinationStateName == destination.Name);

    public void LogName() => Log.Info($"[State]\t{Name}");

    public void LogInfo()
    {
        LogName();
        foreach (var transition in AnyStateTransitions.Concat(Transitions))
            transition.LogInfo();
    }
}
