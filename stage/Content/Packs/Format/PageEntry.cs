namespace Stage;

/// <summary>A texture page, packed by <see cref="PageCodec"/>.</summary>
/// <param name="Folder">The path in the pack of the folder whose drawings it holds; "" for the pack's top.</param>
/// <param name="Mipmaps">Smaller copies take time and memory, which is wasted on a background as large as the screen.</param>
internal sealed record PageEntry(string Folder, int Width, int Height, bool Mipmaps, bool Repeats, int Offset, int Length)
{
    public void Write(BinaryWriter writer)
    {
        writer.Write(Folder);
        writer.Write(Width);
        writer.Write(Height);
        writer.Write(Mipmaps);
        writer.Write(Repeats);
        writer.Write(Offset);
        writer.Write(Length);
    }

    public static PageEntry Read(BinaryReader reader) => new(
        reader.ReadString(), reader.ReadInt32(), reader.ReadInt32(),
        reader.ReadBoolean(), reader.ReadBoolean(), reader.ReadInt32(), reader.ReadInt32());
}
