namespace Stage;

/// <summary>
/// A texture of a pack. It knows where its packed bytes lie, so it can leave the graphics card and come again at any time.
/// </summary>
/// <param name="contents">Where the offsets in <paramref name="pack"/> count from.</param>
internal sealed class TexturePage(ArtFolder folder, PageEntry entry, PackFile pack, int contents) : Texture(entry.Width, entry.Height)
{
    public ArtFolder Folder => folder;

    /// <summary>The card has all of its rows, or a stand-in for it.</summary>
    public bool IsThere { get => field || IsGone; set; }

    /// <summary>How many pictures it has: itself and its smaller copies.</summary>
    public int Levels => Mipmaps ? int.Log2(Math.Max(Width, Height)) + 1 : 1;

    /// <summary>What the pixels of all levels take.</summary>
    public int ByteCount => field > 0 ? field : field = Enumerable.Range(0, Levels).Sum(BytesOf);

    /// <param name="level">0 for the page itself, then its copies, each half as large.</param>
    public (int Width, int Height) SizeOf(int level) => (Math.Max(1, Width >> level), Math.Max(1, Height >> level));

    /// <summary>Writes one level after the other. Works on any thread.</summary>
    public void Unpack(Span<byte> pixels)
    {
        using (var packed = pack.Open(contents + entry.Offset, entry.Length))
            PageCodec.Unpack(packed, pixels[..BytesOf(0)], Width);
        for (var level = 1; level < Levels; level++)
        {
            var larger = pixels[..BytesOf(level - 1)];
            pixels = pixels[larger.Length..];
            MipmapGenerator.Halve(larger, SizeOf(level - 1).Width, pixels[..BytesOf(level)]);
        }
    }

    internal override Texture ForCameras() =>
        throw new ArgumentException($"{this} holds drawings of a pack: cameras can draw into a new texture");

    private int BytesOf(int level) => SizeOf(level).Width * SizeOf(level).Height * 4;
}
