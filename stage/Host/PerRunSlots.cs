namespace Stage;

internal static class PerRunSlots
{
    private static int _count;

    public static int Next() => Interlocked.Increment(ref _count) - 1;
}
