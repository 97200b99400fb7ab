namespace Bookmaker;

/// <summary>A puzzle over a page.</summary>
public abstract class JigsawPage : BoardPage
{
    internal override string Game => "jigsaw";

    /// <summary>Cuts a picture of 1024 x 768 pixels into pieces.</summary>
    /// <param name="isAround">The pieces lie around the picture; otherwise they wait in a row below it.</param>
    /// <param name="guide">How much of the picture shines through where pieces are missing, from 0 to 1.</param>
    protected void Cut(string picture, int columns, int rows, bool isAround = false, float guide = 0.25f)
    {
        if (columns < 1 || rows < 1 || columns * rows is < 2 or > 48)
            throw Fault($"{columns} x {rows} pieces are no puzzle: 2 to 48 are");
        var drawn = Whole(picture).Shape.Usual.Picture;
        if (drawn.Width != JigsawCut.Width || drawn.Height != JigsawCut.Height)
            throw Fault($"{picture}.svg has {drawn.Width} x {drawn.Height} pixels: a puzzle needs {JigsawCut.Width} x {JigsawCut.Height}");
        var cut = new JigsawCut(columns, rows);
        var made = new Lazy<(byte[] Outlines, byte[] Data)>(cut.Make);
        Files.Add(($"jigsaw/{cut.Name}/data.bor", () => made.Value.Data));
        Files.Add(($"jigsaw/{cut.Name}/0.webp", () => made.Value.Outlines));
        Record["image"] = KeepPicture(picture);
        Record["jigsaw_type"] = cut.Name;
        Record["jigsaw_atlas_count"] = 1;
        Record["place_around"] = isAround;
        Record["padding"] = 1f;
        Record["background_opacity"] = guide;
    }

    /// <param name="pick">When a piece is taken.</param>
    /// <param name="fits">When it snaps into its place.</param>
    /// <param name="misses">When it is put down elsewhere.</param>
    protected void Sounds(string pick, string fits, string misses)
    {
        Record["pick_audio"] = KeepSound(pick);
        Record["match_audio"] = KeepSound(fits);
        Record["rotation_audio"] = KeepSound(misses);
    }

    internal override void Describe(Table scene)
    {
        base.Describe(scene);
        if (!scene.ContainsKey("jigsaw_type"))
            throw Fault("its game needs a picture: Cut one");
    }
}
