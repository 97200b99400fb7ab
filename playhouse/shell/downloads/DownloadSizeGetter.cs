/*
 * Turns a label into its key, asks ContentPacks for the bytes and, if that succeeds, sends the
 * size out in MiB under the same key. CacheSize builds on GetSize, so it sends the signal too. A
 * failed result is neither sent nor noted; only the caller sees it, in the returned result.
 */
namespace Playhouse.Shell;

/// <summary>Measures what games weigh, and tells it by a <see cref="SizeReceivedSignal"/>.</summary>
public sealed class DownloadSizeGetter : Component
{
    /// <summary>
    /// A float, so that dividing whole bytes keeps the fraction: 1572864 bytes give 1.5.
    /// </summary>
    internal const float BytesPerMiB = 1 << 20;

    /// <param name="reference">The label of a game's packs.</param>
    public AsyncResult<long> GetSize(string? reference)
    {
        var key = reference.GetRuntimeKey();
        var size = ContentPacks.Bytes(key);
        size.Completed += bytes => Tell(key, bytes);
        return size;
    }

    /// <summary>Notes the size too.</summary>
    /// <inheritdoc cref="GetSize"/>
    public AsyncResult<long> CacheSize(string? reference)
    {
        var size = GetSize(reference);
        size.Completed += bytes => TryCacheSize(reference.GetRuntimeKey(), bytes);
        return size;
    }

    private static void Tell(string key, AsyncResult<long> bytes)
    {
        if (bytes.Error != null)
            return;
        NDebug.Log($"[DownloadSizeGetter] Size of {key}: {bytes.Result / BytesPerMiB}");
        Signals.Get<SizeReceivedSignal>().Dispatch(key, bytes.Result / BytesPerMiB);
    }

    private static void TryCacheSize(string key, AsyncResult<long> bytes)
    {
        // Below 0 means not known yet; a size once noted, even 0, is kept.
        if (bytes.Error == null && UserPreferences.Instance.GetCachedSizeOfContentPack(key) < 0)
            UserPreferences.Instance.SetCachedSizeOfContentPack(key, bytes.Result / BytesPerMiB);
    }
}
