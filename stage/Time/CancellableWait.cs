/*
 * Ends with its inner wait, or at the first check that finds the token cancelled.
 */
namespace Stage;

internal sealed class CancellableWait(Wait inner, CancellationToken token, OnCancel then) : Wait
{
    internal override WaitPhase Phase => inner.Phase;

    internal override bool CanEndAtOnce => inner.CanEndAtOnce;

    internal override bool IsOverAlready => token.IsCancellationRequested || inner.IsOverAlready;

    internal override double Begin(HostClock clock) => inner.Begin(clock);

    internal override bool IsOver(HostClock clock, double due) => token.IsCancellationRequested || inner.IsOver(clock, due);

    internal override void Settle()
    {
        if (then == OnCancel.Throw)
            token.ThrowIfCancellationRequested();
        // After a cancel the inner wait may be unfinished, so it isn't settled; with
        // OnCancel.Throw the line above has already thrown.
        if (!token.IsCancellationRequested)
            inner.Settle();
    }
}
