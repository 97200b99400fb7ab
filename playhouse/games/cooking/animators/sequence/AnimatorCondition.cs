/*
 * Holds one condition as plain data; Threshold counts for the comparing modes, not for If and
 * IfNot.
 */
namespace Playhouse.Games.Cooking;

/// <summary>What a transition waits for.</summary>
public sealed record AnimatorCondition(AnimatorTransitionConditionType Mode, string ParameterName, float Threshold)
{
    public void LogInfo() => Log.Info($"[Condition]\t{Mode}\t{ParameterName}\t{Threshold}");
}
