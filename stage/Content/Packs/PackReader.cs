namespace Stage;

/// <summary>Makes textures, sprites, figures and sounds from a pack. Works on worker threads.</summary>
internal sealed class PackReader(PackFile pack, CatalogueEntry entry, bool decodesSounds = true)
{
    /// <summary>A gigabyte on the graphics card, many times what a game needs.</summary>
    private const long MaxPixels = 1 << 28;

    private const int DeepestPart = 1000;

    private Texture[] _pages = [];
    private int _contents;

    /// <summary>Throws when the pack isn't exactly the one that the catalogue lists.</summary>
    public LoadedPack Read()
    {
        using var file = new BufferedStream(pack.Open(), 1 << 16);
        if (!entry.Fits(file))
            throw new InvalidDataException("its file is damaged or of another version than the catalogue");

        file.Position = 0;
        using var reader = new BinaryReader(file);
        if (reader.ReadUInt32() != PackFormat.Magic || reader.ReadInt32() != PackFormat.Version)
            throw new InvalidDataException("this version of the app can't read its format");
        var index = PackIndex.Read(reader);
        _contents = (int)reader.BaseStream.Position;

        if (index.Pages.Any(p => p.Width is < 1 or > PackFormat.LargestPage || p.Height is < 1 or > PackFormat.LargestPage)
            || index.Pages.Sum(p => (long)p.Width * p.Height) > MaxPixels)
            throw new InvalidDataException("its pages are too large");
        if (!index.FitsIn(file.Length - _contents))
            throw new InvalidDataException("its index tells of more than the file has");

        var loaded = new LoadedPack();
        _pages = [.. index.Pages.Select(page => Add(loaded, page))];
        foreach (var drawing in index.Drawings)
            Add(loaded, drawing);
        foreach (var text in index.Files)
            loaded.Files.Add(text.Name, new PackedFile(pack.Read(_contents + text.Offset, text.Length)));
        foreach (var sound in index.Sounds)
            loaded.Sounds.Add(sound.Name, Later(pack, sound, _contents + sound.Offset, decodesSounds));
        return loaded;
    }

    /// <summary>A sound that is read when it is first needed. Static, so that it doesn't keep the pictures in memory.</summary>
    private static Lazy<SoundClip> Later(PackFile pack, FileEntry sound, int start, bool decodesNow) =>
        new(() => SoundClip.Read(sound.Name, () => pack.Read(start, sound.Length), decodesNow));

    private TexturePage Add(LoadedPack loaded, PageEntry page)
    {
        if (!loaded.Folders.TryGetValue(page.Folder, out var folder))
            loaded.Folders[page.Folder] = folder = new ArtFolder($"{entry.Name}/{page.Folder}".TrimEnd('/'));
        folder.Pages.Add(new TexturePage(folder, page, pack, _contents)
        {
            Name = $"{folder.Name} {folder.Pages.Count + 1}",
            Mipmaps = page.Mipmaps,
            Repeat = page.Repeats,
        });
        return folder.Pages[^1];
    }

    private void Add(LoadedPack loaded, DrawingEntry drawing)
    {
        var whole = Sprite(drawing.Whole, drawing.Name);
        if (whole != null)
            loaded.Pictures.Add(drawing.Name, whole);

        if (!IsTree(drawing.Parts))
            throw new InvalidDataException($"the parts of \"{drawing.Name}\" hang together wrongly");
        FigurePart[] parts = drawing.Parts.Count == 0
            ? [new FigurePart(drawing.Name, -1, default, whole)]
            : [.. drawing.Parts.Select(Part)];
        loaded.Figures.Add(drawing.Name, new FigureData(parts) { Name = drawing.Name, Size = (drawing.Width, drawing.Height) });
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

    private FigurePart Part(PartEntry part) =>
        new(part.Name, part.Parent, new Vector2(part.X, part.Y) / Screen.PixelsPerUnit, Sprite(part.Sprite, part.Name))
        {
            Hidden = part.Hidden,
            IsContinuation = part.IsContinuation,
        };

    private Sprite? Sprite(SpriteEntry? sprite, string name) => sprite is null ? null :
        new Sprite(PageOf(sprite, name), new Rect(sprite.X, sprite.Y, sprite.Width, sprite.Height))
        {
            Name = name,
            Pivot = (sprite.PivotX, sprite.PivotY),
            Border = new Vector4(sprite.Left, sprite.Bottom, sprite.Right, sprite.Top),
            PixelsPerUnit = sprite.PixelsPerUnit,
            Outline = [.. sprite.Outline.Select(line => line
                .Select(p => new Vector2(p.X - sprite.PivotX, p.Y - sprite.PivotY) / sprite.PixelsPerUnit).ToArray())],
            Solid = [.. sprite.Solid.Select(area => new Rect(sprite.X + area.X, sprite.Y + area.Y, area.Width, area.Height))],
        };

    private Texture PageOf(SpriteEntry sprite, string name) => sprite.Page >= 0 && sprite.Page < _pages.Length
        ? _pages[sprite.Page]
        : throw new InvalidDataException($"\"{name}\" is on none of its pages");
}
