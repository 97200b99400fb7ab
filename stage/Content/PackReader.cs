namespace Stage;

/// <summary>Makes textures, sprites, figures and sounds from the bytes of a pack. Works on worker threads.</summary>
internal sealed class PackReader(byte[] bytes, CatalogueEntry entry, bool decodesAhead = true)
{
    /// <summary>A gigabyte on the graphics card, many times what a game needs.</summary>
    private const long MostPixels = 1 << 28;

    private const int DeepestPart = 1000;

    private Texture[] _pages = [];
    private int _contents;

    /// <summary>Throws when the pack isn't exactly the one that the catalogue lists.</summary>
    public LoadedPack Read()
    {
        if (!entry.Fits(new MemoryStream(bytes)))
            throw new InvalidDataException("its file is damaged or of another version than the catalogue");

        using var reader = new BinaryReader(new MemoryStream(bytes));
        if (reader.ReadUInt32() != PackFormat.Magic || reader.ReadInt32() != PackFormat.Version)
            throw new InvalidDataException("this version of the app can't read its format");
        var index = PackIndex.Read(reader);
        _contents = (int)reader.BaseStream.Position;

        if (index.Pages.Any(p => p.Width is < 1 or > PackFormat.LargestPage || p.Height is < 1 or > PackFormat.LargestPage)
            || index.Pages.Sum(p => (long)p.Width * p.Height) > MostPixels)
            throw new InvalidDataException("its pages are too large");

        var pack = new LoadedPack();
        _pages = [.. index.Pages.Select(page => Add(pack, page))];
        foreach (var drawing in index.Drawings)
            Add(pack, drawing);
        foreach (var file in index.Files)
            pack.Files.Add(file.Name, new PackedFile(Contents(file)));
        var sounds = new Lazy<SoundClip>[index.Sounds.Count];
        var at = 0;
        foreach (var sound in index.Sounds)
        {
            var file = Contents(sound);
            pack.Sounds.Add(sound.Name, sounds[at++] = new Lazy<SoundClip>(() => SoundClip.FromOpus(sound.Name, file)));
        }

        if (decodesAhead)
            DecodeLater(sounds);
        return pack;
    }

    /// <summary>Pictures don't wait for sounds, and static, as what waits here must not keep the pictures.</summary>
    private static void DecodeLater(Lazy<SoundClip>[] sounds) => Task.Run(() => Array.ForEach(sounds, static sound => _ = sound.Value));

    private ReadOnlyMemory<byte> Contents(FileEntry file) => bytes.AsMemory(_contents + file.Offset, file.Length);

    private TexturePage Add(LoadedPack pack, PageEntry page)
    {
        if (!pack.Folders.TryGetValue(page.Folder, out var folder))
            pack.Folders[page.Folder] = folder = new ArtFolder($"{entry.Name}/{page.Folder}".TrimEnd('/'));
        folder.Pages.Add(new TexturePage(folder, page, bytes, _contents)
        {
            Name = $"{folder.Name} {folder.Pages.Count + 1}",
            Mipmaps = page.Mipmaps,
            Repeat = page.Repeats,
        });
        return folder.Pages[^1];
    }

    private void Add(LoadedPack pack, DrawingEntry drawing)
    {
        var whole = Sprite(drawing.Whole, drawing.Name);
        if (whole != null)
            pack.Pictures.Add(drawing.Name, whole);

        if (!IsTree(drawing.Parts))
            throw new InvalidDataException($"the parts of \"{drawing.Name}\" hang together wrongly");
        FigurePart[] parts = drawing.Parts.Count == 0
            ? [new FigurePart(drawing.Name, -1, default, whole)]
            : [.. drawing.Parts.Select(p => new FigurePart(p.Name, p.Parent, new Vector2(p.X, p.Y) / Screen.PixelsPerUnit, Sprite(p.Sprite, p.Name))
            {
                Hidden = p.Hidden,
                FurtherRun = p.FurtherRun,
            })];
        pack.Figures.Add(drawing.Name, new FigureData(parts) { Name = drawing.Name, Size = (drawing.Width, drawing.Height) });
    }

    /// <summary>One root, parents before their children, and no deeper than what walks the tree can bear.</summary>
    private static bool IsTree(IReadOnlyList<PartEntry> parts)
    {
        var depths = new int[parts.Count];
        for (var i = 0; i < depths.Length; i++)
        {
            var parent = parts[i].Parent;
            if (parent >= i || (parent < 0 && i > 0))
                return false;
            depths[i] = parent < 0 ? 0 : depths[parent] + 1;
            if (depths[i] > DeepestPart)
                return false;
        }
        return true;
    }

    private Sprite? Sprite(SpriteEntry? sprite, string name) => sprite is null ? null :
        new Sprite(_pages[sprite.Page], new Rect(sprite.X, sprite.Y, sprite.Width, sprite.Height))
        {
            Name = name,
            Pivot = (sprite.PivotX, sprite.PivotY),
            Border = new Vector4(sprite.Left, sprite.Bottom, sprite.Right, sprite.Top),
            PixelsPerUnit = sprite.PixelsPerUnit,
            Outline = [.. sprite.Outline.Select(line => line.Select(p => new Vector2(p.X - sprite.PivotX, p.Y - sprite.PivotY) / sprite.PixelsPerUnit).ToArray())],
        };
}
