namespace Stage.Tests;

internal static class Garbage
{
    private const int Runs = 5;

    /// <summary>The bytes that an action allocates in the best of several runs: now and then the runtime adds some of its own.</summary>
    public static long Of(Action action)
    {
        var least = long.MaxValue;
        for (var run = 0; run < Runs && least > 0; run++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            action();
            least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
        }
        return least;
    }
}
