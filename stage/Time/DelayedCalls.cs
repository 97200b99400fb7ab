/*
 * Keeps the delayed calls in one list, in the order of adding. Add sets the due moment on the game
 * or play clock, Run makes the calls that are due and then drops all that are no longer pending.
 * Cancel only marks them, so an action may cancel or add calls while Run goes through the list.
 */
namespace Stage;

/// <summary>The delayed calls of all components.</summary>
internal sealed class DelayedCalls(Host host)
{
    private readonly List<DelayedCall> _delays = [];

    /// <param name="isReal">Goes on while game time is slowed or stopped.</param>
    public DelayedCall Add(Component owner, Action action, float seconds, float? interval = null, bool isReal = false)
    {
        var delay = new DelayedCall(owner, action, interval, isReal) { Due = host.Clock.Now(isReal) + Math.Max(0, seconds) };
        // With an owner that is already going, the call is returned but not kept.
        if (delay.Pending)
            _delays.Add(delay);
        return delay;
    }

    public void Cancel(Component owner, Action? action = null)
    {
        foreach (var delay in _delays)
            if (delay.Owner == owner && (action == null || delay.Action == action))
                delay.Cancel();
    }

    public void Run()
    {
        // Calls made during the pass wait for the next frame.
        for (int i = 0, count = _delays.Count; i < count; i++)
        {
            var delay = _delays[i];
            if (delay.Pending && host.Clock.HasReached(delay.Due, delay.IsReal))
                Call(delay);
        }
        _delays.RemoveAll(static d => !d.Pending);
    }

    /// <summary>
    /// Due or Pending changes before the action runs, so an action that throws is not repeated in
    /// the next pass for that reason.
    /// </summary>
    private void Call(DelayedCall delay)
    {
        // Counts from the old due moment, so lateness doesn't add up: due at 2.0 with interval 0.5
        // and called at 2.01, it is next due at 2.5.
        if (delay.Interval is { } interval)
            delay.Due += Math.Max(interval, HostClock.SteadyFrame);
        else
            delay.Pending = false;
        try
        {
            delay.Action();
        }
        catch (Exception error)
        {
            host.Log.Failed(delay.Owner, "a delayed call", error);
        }
    }
}
