using System.IO.Compression;
using System.IO.Hashing;
using Playhouse.Books;

namespace Playhouse.Shell;

/// <summary>
/// Unpacks the archive of a book on a worker, and trusts nothing in it. It does so in portions, so that other files needn't wait, nor the
/// end of the app.
/// </summary>
/// <param name="folder">Holds all of it in the end, if <see cref="End"/> says so.</param>
/// <param name="freeMiB">Room on the disk.</param>
internal sealed class BookArchive(string archive, string folder, int freeMiB) : IDisposable
{
    private const int MaxEntries = 5000;
    private const long MaxBytes = 500L << 20;
    private const long Portion = 4 << 20;

    private const int UnixFileKinds = 0xF000;
    private const int UnixLink = 0xA000;

    private readonly byte[] _buffer = new byte[1 << 16];
    private readonly Crc32 _sum = new();
    private ZipArchive? _zip;
    private int _done;
    private long _written;

    /// <summary>How many of its entries are unpacked. To be read between two portions.</summary>
    public int Percent => _zip is { Entries.Count: > 0 and var count } ? 100 * _done / count : 0;

    /// <summary>How the unpacking ended. It counts once no portion is left.</summary>
    public TransferEnd End { get; private set; }

    /// <summary>Unpacks a portion. False when it was the last.</summary>
    public bool Advance()
    {
        try
        {
            _zip ??= Open();
            return End == TransferEnd.Complete && ExtractPortion(_zip.Entries);
        }
        catch (Exception error)
        {
            // Whatever a damaged archive leads to.
            Log.Warn($"{archive} can't be unpacked: {error.Message}");
            End = TransferEnd.Failed;
            return false;
        }
    }

    public void Dispose() => _zip?.Dispose();

    private ZipArchive Open()
    {
        var zip = ZipFile.OpenRead(archive);
        var size = zip.Entries.Sum(static entry => (double)entry.Length);
        var count = zip.Entries.Count;
        if (count is 0 or > MaxEntries || size > MaxBytes)
        {
            zip.Dispose();
            throw new InvalidDataException($"it has {count} entries with {size} bytes");
        }
        if (size > (double)freeMiB * (1 << 20))
            End = TransferEnd.NoSpace;
        return zip;
    }

    /// <summary>False when all are here.</summary>
    private bool ExtractPortion(IReadOnlyList<ZipArchiveEntry> entries)
    {
        for (var end = _written + Portion; _done < entries.Count && _written < end; _done++)
            Extract(entries[_done]);
        return _done < entries.Count;
    }

    private void Extract(ZipArchiveEntry entry)
    {
        if ((entry.ExternalAttributes >> 16 & UnixFileKinds) == UnixLink)
            throw new InvalidDataException($"\"{entry.FullName}\" is a link");
        var name = entry.FullName.TrimEnd('/', '\\');
        var path = Folders.Below(folder, name) ?? throw new InvalidDataException($"\"{entry.FullName}\" leads out of the book's folder");
        if (name != entry.FullName)
        {
            Directory.CreateDirectory(path);
            return;
        }
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        using var content = entry.Open();
        using var file = new FileStream(path, FileMode.CreateNew, FileAccess.Write, FileShare.None, bufferSize: 0);
        Copy(content, file);
        if (_sum.GetCurrentHashAsUInt32() != entry.Crc32)
            throw new InvalidDataException($"\"{entry.FullName}\" is altered");
        // After a power cut it may else be empty, in a book that counts as whole.
        file.Flush(flushToDisk: true);
    }

    private void Copy(Stream content, FileStream file)
    {
        _sum.Reset();
        var most = Math.Min(MaxBytes, _written + AssetRequest.MaxBytes);
        while (content.Read(_buffer) is > 0 and var count)
        {
            // What an archive tells of its sizes need not be true.
            _written += count;
            if (_written > most)
                throw new InvalidDataException($"it holds more than {MaxBytes >> 20} MB, or {AssetRequest.MaxBytes >> 20} MB in one file");
            _sum.Append(_buffer.AsSpan(0, count));
            file.Write(_buffer.AsSpan(0, count));
        }
    }
}
