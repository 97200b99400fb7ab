namespace Stage.Tests;

internal sealed partial class SmallServer
{
    // Only tests that fail, and very busy machines, come near it.
    private const int LongestWait = 30_000;

    public static void Finish<T>(TestHost host, AsyncOperation<T> loading) where T : AsyncOperation<T> =>
        PlayUntil(host, () => loading.Done);

    /// <summary>What happens on the way takes real time, which the frames between don't.</summary>
    public static void PlayUntil(TestHost host, Func<bool> happened)
    {
        for (var start = Environment.TickCount64; !happened() && Environment.TickCount64 < start + LongestWait;)
        {
            Thread.Sleep(1);
            host.Frame();
        }
        Assert.True(happened());
    }
}
