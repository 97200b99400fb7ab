/*
 * Gives out timers that run only when a test calls Pass, which rings those that are due on the
 * calling thread before it returns.
 */
namespace Stage.Tests;

/// <summary>Stands still until a test moves it, so that no request misses its time limit because the machine is busy.</summary>
internal sealed class StillTime : TimeProvider
{
    private readonly List<Alarm> _alarms = [];

    public void Pass(float seconds)
    {
        // Walks over a copy, since a ringing alarm may make or dispose others and so change the
        // list.
        foreach (var alarm in _alarms.ToArray())
            alarm.Pass(TimeSpan.FromSeconds(seconds));
    }

    public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period)
    {
        var alarm = new Alarm(() => callback(state), dueTime) { Disposed = alarm => _alarms.Remove(alarm) };
        _alarms.Add(alarm);
        return alarm;
    }

    private sealed class Alarm(Action ring, TimeSpan left) : ITimer
    {
        public required Action<Alarm> Disposed { get; init; }

        public void Pass(TimeSpan time)
        {
            if (left == Timeout.InfiniteTimeSpan)
                return;
            // With 2 seconds left, three passes of 0.8 leave 1.2, 0.4 and -0.4, so the third one
            // rings.
            left -= time;
            if (left > TimeSpan.Zero)
                return;
            // Switched off before it rings, so that a callback that calls Change keeps its new
            // time.
            left = Timeout.InfiniteTimeSpan;
            ring();
        }

        public bool Change(TimeSpan dueTime, TimeSpan period)
        {
            left = dueTime;
            return true;
        }

        public void Dispose()
        {
            left = Timeout.InfiniteTimeSpan;
            Disposed(this);
        }

        public ValueTask DisposeAsync()
        {
            Dispose();
            return ValueTask.CompletedTask;
        }
    }
}
