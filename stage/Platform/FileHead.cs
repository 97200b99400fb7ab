using static System.Buffers.Binary.BinaryPrimitives;

namespace Stage;

/// <summary>Tells by the head of a font or a library of Linux whether its end is missing.</summary>
internal static class FileHead
{
    /// <summary>Less than any of them has.</summary>
    private const int Length = 512;

    /// <exception cref="InvalidDataException">It was cut short.</exception>
    public static void Check(string path)
    {
        using var file = FileRetry.Run(() => SharedFile.Open(path));
        Span<byte> head = stackalloc byte[Length];
        if (RandomAccess.Read(file, head, 0) < Length || RandomAccess.GetLength(file) < EndOf(head))
            throw new InvalidDataException($"{path} is cut short");
    }

    /// <summary>0 for kinds of files that it doesn't know.</summary>
    private static long EndOf(ReadOnlySpan<byte> head) => head switch
    {
        [0x7f, (byte)'E', (byte)'L', (byte)'F', 2, 1, ..] => EndOfSections(head),
        [0, 1, 0, 0, ..] => EndOfTables(head),
        _ => 0,
    };

    /// <summary>The list of a library's sections comes last.</summary>
    private static long EndOfSections(ReadOnlySpan<byte> head) =>
        ReadInt64LittleEndian(head[0x28..]) + ReadUInt16LittleEndian(head[0x3a..]) * ReadUInt16LittleEndian(head[0x3c..]);

    /// <summary>A font begins with the list of its tables.</summary>
    private static long EndOfTables(ReadOnlySpan<byte> head)
    {
        var (end, tables) = (0L, ReadUInt16BigEndian(head[4..]));
        for (var table = head[12..]; tables > 0 && table.Length >= 16; table = table[16..], tables--)
            end = Math.Max(end, (long)ReadUInt32BigEndian(table[8..]) + ReadUInt32BigEndian(table[12..]));
        return end;
    }
}
