/*
 * Builds zip archives in memory: Of packs a real folder, and With makes one that has a chosen
 * fault. The faulty ones go through Make, which writes a harmless entry first and then lets a
 * callback add the rest. Cut and Altered are damaged afterwards, in the finished bytes, while the
 * other faults lie in the entries themselves.
 */
using System.IO.Compression;

namespace StandIn;

/// <summary>Makes zip files, good ones and others.</summary>
public static class Archives
{
    /// <summary>What damaged archives call the entry that does the harm.</summary>
    public const string Culprit = "culprit";

    /// <summary>
    /// The upper 16 bits of a zip entry's external attributes hold the Unix mode: 0xA000 marks a
    /// symbolic link, 0x1FF gives permissions 777.
    /// </summary>
    private const int SymbolicLink = 0xA1FF << 16;

    public static byte[] Of(string folder)
    {
        using var file = new MemoryStream();
        // Pictures and sounds are compressed already.
        ZipFile.CreateFromDirectory(folder, file, CompressionLevel.NoCompression, includeBaseDirectory: false);
        return file.ToArray();
    }

    /// <summary>Begins with a harmless file.</summary>
    public static byte[] With(ArchiveFault fault) => fault switch
    {
        ArchiveFault.Cut => Make(archive => Add(archive, Culprit, new byte[100_000])) is var whole ? whole[..(whole.Length / 2)] : [],
        ArchiveFault.Altered => Alter(Make(archive => Add(archive, Culprit, "original"u8))),
        ArchiveFault.Climbs => Make(archive => Add(archive, $"../{Culprit}", "climbed"u8)),
        ArchiveFault.Rooted => Make(archive => Add(archive, $"/tmp/{Culprit}", "rooted"u8)),
        ArchiveFault.OnDrive => Make(archive => Add(archive, $@"C:\{Culprit}", "on a drive"u8)),
        ArchiveFault.Linked => Make(AddLink),
        ArchiveFault.Bomb => Make(archive => AddZeros(archive, megabytes: 600)),
        ArchiveFault.Swollen => Make(archive => AddZeros(archive, megabytes: 40)),
        _ => Make(AddCrowd),
    };

    private static byte[] Make(Action<ZipArchive> addRest)
    {
        using var file = new MemoryStream();
        // The list of entries is written only when the archive is disposed, so that must happen
        // before ToArray; leaveOpen keeps the memory stream usable until then.
        using (var archive = new ZipArchive(file, ZipArchiveMode.Create, leaveOpen: true))
        {
            Add(archive, "out.data", "harmless"u8);
            addRest(archive);
        }
        return file.ToArray();
    }

    private static void Add(ZipArchive archive, string name, ReadOnlySpan<byte> content)
    {
        using var stream = archive.CreateEntry(name, CompressionLevel.NoCompression).Open();
        stream.Write(content);
    }

    private static void AddLink(ZipArchive archive)
    {
        var link = archive.CreateEntry("link");
        link.ExternalAttributes = SymbolicLink;
        // The content of a link's entry is its target. It must be closed before Add, as an archive
        // being created allows one open entry at a time.
        using (var target = link.Open())
            target.Write(".."u8);
        Add(archive, $"link/{Culprit}", "linked"u8);
    }

    private static void AddZeros(ZipArchive archive, int megabytes)
    {
        // Unlike in Add, compression matters here: it makes the zeros almost vanish.
        using var stream = archive.CreateEntry(Culprit, CompressionLevel.Optimal).Open();
        var zeros = new byte[1_000_000];
        for (var i = 0; i < megabytes; i++)
            stream.Write(zeros);
    }

    private static void AddCrowd(ZipArchive archive)
    {
        // With "out.data" from Make that comes to 5,001 entries.
        for (var i = 0; i < 5000; i++)
            archive.CreateEntry($"{Culprit}{i}");
    }

    /// <summary>
    /// Works because Add stores content uncompressed, so the text can be found in the archive. Both
    /// words have eight bytes, so sizes and offsets still hold, and only the checksum no longer
    /// fits.
    /// </summary>
    private static byte[] Alter(byte[] archive)
    {
        "altered!"u8.CopyTo(archive.AsSpan(archive.AsSpan().IndexOf("original"u8)));
        return archive;
    }
}
