namespace Stage;

/// <summary>A sound or other file, taken as it is.</summary>
internal sealed record FileEntry(string Name, int Offset, int Length)
{
    public void Write(BinaryWriter writer)
    {
        writer.Write(Name);
        writer.Write(Offset);
        writer.Write(Length);
    }

    public static FileEntry Read(BinaryReader reader) => new(reader.ReadString(), reader.ReadInt32(), reader.ReadInt32());
}
