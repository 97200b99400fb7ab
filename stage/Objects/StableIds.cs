namespace Stage;

/// <summary>Numbers that tell objects, components and assets apart for as long as the process lives.</summary>
internal static class StableIds
{
    private static int _last;

    public static int Next() => Interlocked.Increment(ref _last);
}
