using System.Globalization;

namespace Playhouse.Shell;

/// <summary>
/// One try to bring an archive into a file. It comes in pieces, each of which is appended, so that the next try goes on from there, also
/// after a restart of the app.
/// </summary>
/// <param name="hasRoom">Is asked once, with the size in bytes.</param>
/// <param name="onProgress">Gets a share from 0 to 1 in each frame.</param>
internal sealed class ArchiveTransfer(string url, string file, Func<long, bool> hasRoom, Action<float> onProgress, CancellationToken cancel)
{
    public const int PieceSize = 1 << 20;

    /// <summary>Nothing that a book needs is as large.</summary>
    private const long LargestArchive = 500L << 20;

    private const int ProbeEnd = 2048;

    /// <summary>Seconds without anything new after which a try has failed.</summary>
    private const float Patience = 20;

    public async Task<TransferEnd> Run()
    {
        var probe = Ask(url, from: 0, to: ProbeEnd, sizeLimit: ProbeEnd + 1);
        await probe.Send();
        if (probe.Status == 200)
            return await TakeWhole(probe);
        if (probe.Error != null || TotalOf(probe, from: 0) is not (> 0 and <= LargestArchive and var total))
            return TransferEnd.Failed;
        if (!hasRoom(total))
            return TransferEnd.NoSpace;

        var position = LengthOf(file);
        if (position > total)
        {
            SafeFile.Delete(file);
            position = 0;
        }
        while (position < total)
        {
            var end = await TakePiece(position, total);
            if (end != TransferEnd.Complete)
                return end;
            position += Math.Min(PieceSize, total - position);
        }
        return TransferEnd.Complete;
    }

    private async Task<TransferEnd> TakePiece(long position, long total)
    {
        var length = Math.Min(PieceSize, total - position);
        var piece = Ask($"{url}?index={position}", position, position + PieceSize - 1, PieceSize, file + ".piece");
        if (!await HasCome(piece, share => (share * length + position) / total))
            return TransferEnd.Canceled;
        // A server that ignores ranges, or has another archive by now, would spoil what is here.
        if (piece.Error != null || piece.Status != 206 || TotalOf(piece, position) != total)
            return TransferEnd.Failed;
        return await SafeFile.InBackground(() => Append(piece.File!, file, position, length)) ? TransferEnd.Complete : TransferEnd.Failed;
    }

    /// <summary>From a server that knows no ranges.</summary>
    private async Task<TransferEnd> TakeWhole(WebRequest probe)
    {
        if (long.TryParse(probe.Header("Content-Length"), out var length) && !hasRoom(length))
            return TransferEnd.NoSpace;
        var whole = new WebRequest(url) { File = file, IdleTimeOut = Patience, SizeLimit = LargestArchive };
        if (!await HasCome(whole, static share => share))
            return TransferEnd.Canceled;
        return whole.Error == null ? TransferEnd.Complete : TransferEnd.Failed;
    }

    /// <summary>False when it was cancelled.</summary>
    private async Task<bool> HasCome(WebRequest request, Func<float, float> progress)
    {
        _ = request.Send();
        while (!request.Done)
        {
            if (cancel.IsCancellationRequested)
                request.Abort();
            else
                onProgress(progress(request.Progress));
            await Wait.NextFrame;
        }
        return !cancel.IsCancellationRequested;
    }

    private static WebRequest Ask(string address, long from, long to, long sizeLimit, string? file = null) => new(address)
    {
        Headers = { ["Range"] = $"bytes={from}-{to}" },
        SizeLimit = sizeLimit,
        IdleTimeOut = Patience,
        File = file,
    };

    /// <summary>From a header such as "bytes 0-2048/2500000"; null when the answer begins elsewhere.</summary>
    private static long? TotalOf(WebRequest answer, long from) =>
        answer.Header("Content-Range") is { } range && range.StartsWith($"bytes {from}-", StringComparison.Ordinal)
            && long.TryParse(range.AsSpan(range.IndexOf('/') + 1), NumberStyles.None, CultureInfo.InvariantCulture, out var total)
            ? total : null;

    private static long LengthOf(string file) => new FileInfo(file) is { Exists: true } known ? known.Length : 0;

    private static bool Append(string piece, string file, long position, long length)
    {
        try
        {
            using (var from = new FileStream(piece, FileMode.Open, FileAccess.Read))
            using (var to = new FileStream(file, FileMode.OpenOrCreate, FileAccess.Write))
            {
                if (from.Length != length)
                    return false;
                to.SetLength(position);
                to.Position = position;
                from.CopyTo(to);
            }
            File.Delete(piece);
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warn($"{file} can't be continued: {error.Message}");
            return false;
        }
    }
}
