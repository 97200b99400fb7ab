/*
 * Holds one list of waiters for each phase, indexed by the value of WaitPhase. Add notes the due
 * moment and the current frame or step; Run resumes those whose wait is over and moves the others
 * forward in the same list, which keeps their order.
 */
namespace Stage;

/// <summary>Everyone who waits, in the order in which the waiting began.</summary>
internal sealed class WaitScheduler(Host host)
{
    private readonly List<Waiter>[] _waiters = [[], [], []];

    public void Add(Wait wait, IContinuation who) =>
        _waiters[(int)wait.Phase].Add(new Waiter(wait, who, wait.Begin(host.Clock), Now(wait.Phase)));

    public void Run(WaitPhase phase)
    {
        var waiters = _waiters[(int)phase];
        var now = Now(phase);
        // Those who begin to wait during the pass come behind this count.
        var count = waiters.Count;
        var kept = 0;
        for (var i = 0; i < count; i++)
        {
            var waiter = waiters[i];
            if (waiter.Who.HasEnded)
                continue;
            // A wait begun in frame 7 is first asked in frame 8, unless it can end at once.
            if ((waiter.Since == now && !waiter.Wait.CanEndAtOnce) || !EndIfOver(waiter))
                waiters[kept++] = waiter;
        }
        // Closes the gap before newcomers: with count 5, kept 2 and one added, places 2 to 4 go
        // and the newcomer moves to 2.
        waiters.RemoveRange(kept, count - kept);
    }

    private bool EndIfOver(in Waiter waiter)
    {
        try
        {
            if (!waiter.Wait.IsOver(host.Clock, waiter.Due))
                return false;
        }
        catch (Exception error)
        {
            // A failed condition ends the wait, so it isn't asked again.
            waiter.Who.Fail(error);
            return true;
        }
        try
        {
            waiter.Who.Resume();
        }
        catch (Exception error)
        {
            host.Log.Failed(waiter.Who, "what follows a wait", error);
        }
        return true;
    }

    private int Now(WaitPhase phase) => phase == WaitPhase.Step ? host.Clock.StepCount : host.Clock.FrameCount;

    private readonly record struct Waiter(Wait Wait, IContinuation Who, double Due, int Since);
}
