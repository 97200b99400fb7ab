/*
 * Is over whenever asked, so only its phase and the same-frame rule delay it.
 */
namespace Stage;

internal sealed class PhaseWait(WaitPhase phase, bool canEndAtOnce) : Wait
{
    internal override WaitPhase Phase => phase;

    internal override bool CanEndAtOnce => canEndAtOnce;

    internal override bool IsOver(HostClock clock, double due) => true;
}
