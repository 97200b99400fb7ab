/*
 * Waits for a moment that Begin works out anew for each waiter.
 */
namespace Stage;

internal sealed class TimeWait(float seconds, bool isReal) : Wait
{
    internal override double Begin(HostClock clock) => clock.Now(isReal) + seconds;

    internal override bool IsOver(HostClock clock, double due) => clock.HasReached(due, isReal);
}
