namespace Stage;

/// <summary>What lies where in a pack: it stands at the pack's beginning, and all offsets count from its end.</summary>
internal sealed record PackIndex(
    IReadOnlyList<PageEntry> Pages,
    IReadOnlyList<DrawingEntry> Drawings,
    IReadOnlyList<FileEntry> Sounds,
    IReadOnlyList<FileEntry> Files)
{
    public void Write(BinaryWriter writer)
    {
        WriteAll(writer, Pages, (w, page) => page.Write(w));
        WriteAll(writer, Drawings, (w, drawing) => drawing.Write(w));
        WriteAll(writer, Sounds, (w, sound) => sound.Write(w));
        WriteAll(writer, Files, (w, file) => file.Write(w));
    }

    public static PackIndex Read(BinaryReader reader) => new(
        ReadAll(reader, PageEntry.Read),
        ReadAll(reader, DrawingEntry.Read),
        ReadAll(reader, FileEntry.Read),
        ReadAll(reader, FileEntry.Read));

    /// <summary>All that it lists lies within so many bytes behind it.</summary>
    public bool FitsIn(long contents) =>
        Pages.All(page => Fits(page.Offset, page.Length, contents))
        && Sounds.Concat(Files).All(file => Fits(file.Offset, file.Length, contents));

    internal static void WriteAll<T>(BinaryWriter writer, IReadOnlyList<T> entries, Action<BinaryWriter, T> write)
    {
        writer.Write(entries.Count);
        foreach (var entry in entries)
            write(writer, entry);
    }

    internal static T[] ReadAll<T>(BinaryReader reader, Func<BinaryReader, T> read)
    {
        var count = reader.ReadInt32();
        if (count < 0 || count > reader.BaseStream.Length - reader.BaseStream.Position)
            throw new InvalidDataException("The pack's index is damaged");
        var entries = new T[count];
        for (var i = 0; i < count; i++)
            entries[i] = read(reader);
        return entries;
    }

    private static bool Fits(int offset, int length, long contents) => offset >= 0 && length >= 0 && length <= contents - offset;
}
