namespace Stage;

/// <summary>
/// Frees what nothing refers to any more, at moments when nobody plays. Without a picture nothing happens: there is little to free, and
/// each collection would stop all the other hosts that tests play at the same time.
/// </summary>
public static class GarbageCollector
{
    private static bool IsWorthwhile => Host.Current.Painter.Graphics.TakesPixels;

    /// <summary>Goes on beside the game.</summary>
    /// <param name="mode">Optimized leaves it to the collector whether that is worth it.</param>
    public static void RunInBackground(GCCollectionMode mode = GCCollectionMode.Forced)
    {
        if (IsWorthwhile)
            GC.Collect(GC.MaxGeneration, mode, blocking: false);
    }

    /// <summary>The game waits for it, and then has none of it to come for a while.</summary>
    public static void Run()
    {
        if (IsWorthwhile)
            GC.Collect();
    }

    /// <summary>Also gives the system back what is free. It takes some frames, which a loading screen should hide.</summary>
    public static void ReturnMemory()
    {
        if (IsWorthwhile)
            GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
    }
}
