/*
 * Puts a pack together in memory: magic and version, the index, then one run of contents with
 * pages, sounds and other files. Write has Atlas settle the pages and places that the sprite
 * entries read afterwards. Building the index fills the contents through Add, so the index is
 * complete only then, yet it goes out ahead of them. The contents are never emptied, so each pack
 * needs a new writer.
 */
namespace Packer;

/// <summary>Writes one pack: its index, then the pages, sounds and files that it tells of.</summary>
internal sealed class PackWriter
{
    private readonly MemoryStream _contents = new();

    public byte[] Write(SourceFolder folder, IReadOnlyList<Drawing> drawings, IReadOnlyList<ColoringSheet> colorings)
    {
        drawings = [.. drawings, .. colorings.SelectMany(c => c.Drawings)];
        var pages = Atlas.Arrange(drawings
            .GroupBy(d => d.Folder)
            .Select(family => (family.Key, family.SelectMany(d => d.Pictures))));
        var packed = new byte[pages.Count][];
        // Pages finish in any order, but each has its own slot, which keeps the pack's bytes the
        // same from run to run.
        Parallel.For(0, pages.Count, i => packed[i] = PageCodec.Pack(pages[i].Draw(), pages[i].Width));

        var index = new PackIndex(
            [.. pages.Select((page, i) => Entry(page, packed[i]))],
            [.. drawings.Select(d => Entry(d, pages))],
            AddAll(folder.Sounds.Select(s => (s.Key, SoundFile.Read(s.Value)))),
            AddAll(folder.Others.Select(o => (o.Key, File.ReadAllBytes(o.Value)))
                .Concat(colorings.Select(c => (c.FileName, c.File)))));

        var pack = new MemoryStream();
        var writer = new BinaryWriter(pack);
        writer.Write(PackFormat.Magic);
        writer.Write(PackFormat.Version);
        index.Write(writer);
        _contents.WriteTo(pack);
        return pack.ToArray();
    }

    private int Add(byte[] bytes)
    {
        // Counted from the start of the contents, not of the pack, so the index's own length
        // doesn't shift it.
        var offset = checked((int)_contents.Length);
        _contents.Write(bytes);
        return offset;
    }

    private FileEntry[] AddAll(IEnumerable<(string Name, byte[] Bytes)> files) =>
        [.. files.Select(file => new FileEntry(file.Name, Add(file.Bytes), file.Bytes.Length))];

    private PageEntry Entry(Page page, byte[] packed) =>
        new(page.Folder, page.Width, page.Height, page.Mipmaps, page.Repeats, Add(packed), packed.Length);

    private static DrawingEntry Entry(Drawing drawing, List<Page> pages) => new(
        drawing.Name, drawing.Width, drawing.Height,
        Entry(drawing.Whole, drawing.Origin, pages),
        [.. drawing.Nodes.Select(n => new PartEntry(n.Name, n.Parent, n.X, n.Y, n.Hidden, n.Run, Entry(n.Picture, n.Pivot, pages)))]);

    private static SpriteEntry? Entry(Picture? picture, (float X, float Y) pivot, List<Page> pages)
    {
        if (picture is null)
            return null;
        var scale = picture.Scale;
        // Heights are turned to count from the opposite edge: on a page 256 high, a picture 100
        // high at Y 4 gets 256 - 4 - 100 = 152. The pivot goes from the drawing's units to the
        // picture's pixels first: 20 below the corner at scale 2 gives 100 - 40 = 60.
        return new SpriteEntry(
            picture.Page, picture.X, pages[picture.Page].Height - picture.Y - picture.Height, picture.Width, picture.Height,
            (pivot.X - picture.Corner.X) * scale, picture.Height - (pivot.Y - picture.Corner.Y) * scale,
            picture.Slice[0], picture.Slice[3], picture.Slice[2], picture.Slice[1],
            100 * scale, picture.Outline, SolidAreas.Find(picture));
    }
}
