namespace Playhouse.Games.Cooking;

/// <summary>A way out of a state.</summary>
/// <param name="HasExitTime">Whether the transition waits until the clip has been played.</param>
public sealed record AnimatorTransition(string DestinationStateName, List<AnimatorCondition> Conditions, bool HasExitTime = true)
{
    public AnimatorTransition()
        : this("", [])
    {
    }

    public void LogInfo()
    {
        Log.Info($"[Transition]\t{DestinationStateName}");
        foreach (var condition in Conditions)
            condition.LogInfo();
    }
}
