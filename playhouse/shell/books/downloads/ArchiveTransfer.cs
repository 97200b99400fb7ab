using System.Globalization;

namespace Playhouse.Shell;

/// <summary>
/// One try to bring an archive into a file. It comes in pieces, each of which is appended, so that the next try goes on from there, also
/// after a restart of the app.
/// </summary>
/// <param name="hasRoom">Is asked once, with the size in bytes; 0 when the server doesn't tell.</param>
/// <param name="onProgress">Gets a share from 0 to 1 whenever something has come.</param>
/// <param name="cancel">Lets the try fail at once.</param>
internal sealed class ArchiveTransfer(string url, string file, Func<long, bool> hasRoom, Action<float> onProgress, CancellationToken cancel)
{
    /// <summary>What is on its way lies beside the archive, under names with this behind the archive's.</summary>
    public const string PieceEnding = ".piece";

    /// <summary>Seconds without anything new after which a try has failed.</summary>
    public const float IdleTimeout = 20;

    private const int PieceSize = 1 << 20;
    private const int ProbeSize = 2049;

    /// <summary>The largest archive in bytes that is accepted. No book comes near it.</summary>
    private const long LargestArchive = 500L << 20;

    private readonly string _piece = file + PieceEnding;

    /// <summary>Asks for the size of an archive in bytes, without fetching it; 0 when the server doesn't tell.</summary>
    public static async Task<long> SizeOf(string url)
    {
        var probe = Ask(url, position: 0, ProbeSize);
        await probe.Send();
        if (probe.Error != null)
            Log.Info($"{url} has no size: {probe.Error}");
        return TotalOf(probe, position: 0) ?? 0;
    }

    public async Task<TransferEnd> Run()
    {
        var probe = Ask(url, position: 0, ProbeSize);
        await Finish(probe);
        if (probe.Status == 200)
            return await TakeWhole(long.TryParse(probe.Header("Content-Length"), out var length) ? length : 0);
        if (probe.Error != null || TotalOf(probe, position: 0) is not (> 0 and <= LargestArchive and var total))
            return TransferEnd.Failed;
        if (!hasRoom(total))
            return TransferEnd.NoSpace;

        var position = LengthOf(file);
        // Another archive had this name.
        if (position > total)
            position = 0;
        while (position < total)
        {
            var added = await TakePiece(position, total);
            if (added == 0)
                return TransferEnd.Failed;
            position += added;
        }
        return TransferEnd.Complete;
    }

    /// <summary>Returns how many bytes it brought, which a server may make fewer than asked for; 0 when it failed.</summary>
    private async Task<long> TakePiece(long position, long total)
    {
        var rest = total - position;
        var piece = Ask($"{url}?index={position}", position, PieceSize, _piece);
        await Finish(piece, share => onProgress((position + share * Math.Min(PieceSize, rest)) / total));
        // A server that ignores ranges, or has another archive by now, would spoil what is here.
        var isAsked = piece.Error == null && piece.Status == 206 && TotalOf(piece, position) == total;
        return isAsked ? await SafeFile.InBackground(() => Append(position, rest)) : 0;
    }

    /// <summary>Fetches the archive from a server that knows no ranges.</summary>
    private async Task<TransferEnd> TakeWhole(long length)
    {
        if (!hasRoom(length))
            return TransferEnd.NoSpace;
        var whole = new WebRequest(url) { File = _piece, IdleTimeout = IdleTimeout, SizeLimit = LargestArchive };
        await Finish(whole, onProgress);
        return whole.Error == null && await SafeFile.InBackground(() => Append(position: 0, LargestArchive)) > 0
            ? TransferEnd.Complete : TransferEnd.Failed;
    }

    private async Task Finish(WebRequest request, Action<float>? onProgress = null)
    {
        using var ending = cancel.Register(request.Abort);
        _ = request.Send();
        var shown = 0f;
        for (var news = Wait.Until(() => request.Done || request.Progress != shown); !request.Done; await news)
        {
            shown = request.Progress;
            // What still comes in after a pause must not look like a download that goes on.
            if (!cancel.IsCancellationRequested)
                onProgress?.Invoke(shown);
        }
    }

    private static WebRequest Ask(string address, long position, int size, string? file = null) => new(address)
    {
        Headers = { ["Range"] = $"bytes={position}-{position + size - 1}" },
        SizeLimit = size,
        IdleTimeout = IdleTimeout,
        File = file,
    };

    /// <summary>Reads the archive's size from a header such as "bytes 0-2048/2500000"; null when the answer begins elsewhere.</summary>
    private static long? TotalOf(WebRequest answer, long position) =>
        answer.Header("Content-Range") is { } range && range.StartsWith($"bytes {position}-", StringComparison.Ordinal)
            && long.TryParse(range.AsSpan(range.IndexOf('/') + 1), NumberStyles.None, CultureInfo.InvariantCulture, out var total)
            ? total : null;

    private static long LengthOf(string file) => new FileInfo(file) is { Exists: true } known ? known.Length : 0;

    /// <summary>Moves what has come into the archive, and returns its length.</summary>
    private long Append(long position, long most)
    {
        try
        {
            using var piece = File.Open(_piece, new FileStreamOptions { Options = FileOptions.DeleteOnClose });
            if (piece.Length > most || (position == 0 && !IsZip(piece)))
                return 0;
            using var archive = new FileStream(file, FileMode.OpenOrCreate, FileAccess.Write);
            archive.SetLength(position);
            archive.Position = position;
            piece.CopyTo(archive);
            return piece.Length;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warn($"{file} can't be continued: {error.Message}");
            return 0;
        }
    }

    /// <summary>Whether it is an archive at all: some servers answer with a page that says sorry.</summary>
    private static bool IsZip(FileStream file)
    {
        Span<byte> start = stackalloc byte[2];
        var isZip = file.Read(start) == start.Length && start.SequenceEqual("PK"u8);
        file.Position = 0;
        return isZip;
    }
}
