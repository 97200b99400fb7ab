using System.IO.Compression;
using System.IO.Hashing;

namespace Playhouse.Shell;

/// <summary>Unpacks the archive of a book on a worker, and trusts nothing in it.</summary>
internal sealed class BookArchive(string archive, string folder)
{
    public const int MostEntries = 5000;
    public const long MostBytes = 500L << 20;

    private const int UnixFileKinds = 0xF000;
    private const int UnixLink = 0xA000;

    private readonly byte[] _buffer = new byte[1 << 16];
    private readonly Crc32 _sum = new();
    private long _written;
    private int _percent;

    /// <summary>Of its entries. Any thread may ask.</summary>
    public int Percent => Volatile.Read(ref _percent);

    /// <summary>Returns what is wrong with it, or null. Then the folder holds all of it, and else doesn't exist.</summary>
    public string? Extract()
    {
        try
        {
            using var zip = ZipFile.OpenRead(archive);
            if (zip.Entries.Count is 0 or > MostEntries)
                throw new InvalidDataException($"it has {zip.Entries.Count} entries");
            Directory.CreateDirectory(folder);
            for (var i = 0; i < zip.Entries.Count; i++)
            {
                Extract(zip.Entries[i]);
                Volatile.Write(ref _percent, 100 * (i + 1) / zip.Entries.Count);
            }
            return null;
        }
        catch (Exception error) when (error is InvalidDataException or IOException or UnauthorizedAccessException or NotSupportedException)
        {
            DeleteFolder(folder);
            return error.Message;
        }
    }

    /// <summary>False when something in it can't be deleted.</summary>
    public static bool DeleteFolder(string folder)
    {
        try
        {
            if (Directory.Exists(folder))
                Directory.Delete(folder, recursive: true);
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return false;
        }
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
        using var file = new FileStream(path, FileMode.CreateNew, FileAccess.Write);
        Copy(content, file);
        if (_sum.GetCurrentHashAsUInt32() != entry.Crc32)
            throw new InvalidDataException($"\"{entry.FullName}\" is damaged");
    }

    private void Copy(Stream content, FileStream file)
    {
        _sum.Reset();
        while (content.Read(_buffer) is > 0 and var count)
        {
            // What an archive tells of its sizes need not be true.
            _written += count;
            if (_written > MostBytes)
                throw new InvalidDataException($"it holds more than {MostBytes >> 20} MB");
            _sum.Append(_buffer.AsSpan(0, count));
            file.Write(_buffer.AsSpan(0, count));
        }
    }
}
