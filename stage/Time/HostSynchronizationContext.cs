/*
 * Queues posted continuations from whatever thread and calls them in Run, in the order of posting.
 * Send bypasses the queue and calls directly, but only where this host is the current one.
 */
using System.Collections.Concurrent;

namespace Stage;

/// <summary>Brings what tasks do after a wait back to the game's own thread.</summary>
internal sealed class HostSynchronizationContext(Host host) : SynchronizationContext
{
    private readonly ConcurrentQueue<(SendOrPostCallback Call, object? Argument)> _posted = new();

    public override void Post(SendOrPostCallback call, object? argument) => _posted.Enqueue((call, argument));

    public override void Send(SendOrPostCallback call, object? argument)
    {
        if (Host.CurrentOrNull != host)
            throw new InvalidOperationException("A worker can't wait for the game's thread; post to it instead");
        call(argument);
    }

    /// <summary>
    /// A copy has to share the queue, or Run would miss what is posted to it.
    /// </summary>
    public override SynchronizationContext CreateCopy() => this;

    public void Run()
    {
        // The count is taken once, so a continuation that posts again waits for the next Run and
        // can't keep this one going forever.
        for (var left = _posted.Count; left > 0 && _posted.TryDequeue(out var posted); left--)
        {
            try
            {
                posted.Call(posted.Argument);
            }
            catch (Exception error)
            {
                host.Log.Failed("A task", "its continuation", error);
            }
        }
    }
}
