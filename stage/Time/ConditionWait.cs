/*
 * Calls the condition at each check, ending once it gives true.
 */
namespace Stage;

internal sealed class ConditionWait(Func<bool> condition) : Wait
{
    internal override bool IsOver(HostClock clock, double due) => condition();
}
