namespace Playhouse.Gameplay;

/// <summary>Eyes that close for a moment, as keys for their scale.</summary>
internal static class Blinks
{
    private const float ClosedAfter = 0.07f;
    private const float OpenAfter = 0.16f;

    /// <param name="times">Seconds at which they begin to close.</param>
    public static Key[] At(params ReadOnlySpan<float> times)
    {
        List<Key> keys = [(0, 1, 1)];
        foreach (var time in times)
            keys.AddRange([(time, 1, 1), (time + ClosedAfter, 1.05f, 0.1f), (time + OpenAfter, 1, 1)]);
        return [.. keys];
    }
}
