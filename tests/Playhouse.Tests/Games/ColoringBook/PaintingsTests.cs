using Playhouse.Games.ColoringBook;
using Playhouse.Shell;

namespace Playhouse.Tests.Games.ColoringBook;

public sealed class PaintingsTests : DrawingSceneTests
{
    private Host Host => Running.Host.Host;

    [Theory]
    [InlineData("rests")]
    [InlineData("opens another page")]
    [InlineData("goes to another scene")]
    [InlineData("minimises in mid-stroke")]
    [InlineData("closes in mid-stroke")]
    public void A_painting_is_kept_when_the_child(string leaves)
    {
        OpenPage(BlankPage);
        var (color, file) = (BrushColor, FileOf(BlankPage));
        Running.Carry((500, 500), (700, 500));
        if (!leaves.EndsWith("mid-stroke", StringComparison.Ordinal))
            Running.Release();

        switch (leaves)
        {
            case "rests": Running.Play(3.2f); break;
            case "opens another page": Canvas.SceneObject.Add(OtherPage()).OnPointerClick(new PointerEvent(default)); break;
            case "goes to another scene": Running.JumpTo("Room A"); break;
            case "minimises in mid-stroke": Host.Pause(true); break;
            case "closes in mid-stroke": Host.Dispose(); break;
        }
        // No frame runs any more when the app is minimized.
        Assert.True(SpinWait.SpinUntil(() => File.Exists(file), TimeSpan.FromSeconds(10)));

        Assert.Equal(color, PictureFile.Read(File.ReadAllBytes(file))[460, 485]);
        OpenPage(BlankPage);
        Assert.True(IsPainted((700, 500)) && !IsPainted((800, 500)));
    }

    [Fact]
    public void What_quick_taps_have_yet_to_bring_back_is_kept_too()
    {
        OpenPage(BlankPage);
        Running.Tap((500, 500));
        Running.Tap("Undo");
        Running.Tap("Redo");
        Running.Tap("Done");

        OpenPage(BlankPage);
        Assert.True(IsPainted((500, 500)));
    }

    [Fact]
    public void A_page_opens_again_as_it_was_left_to_the_pixel()
    {
        var fox = BookSection.All[0].Pages[0];
        OpenPage(fox);
        foreach (var tool in (string[])["MagicStick", "Brush", "Stickers", "Crayon", "Spray", "Pencil"])
        {
            Running.Tap(tool);
            Running.Play(0.5f);
            Canvas.Line.Texture = new Sprite(Paper.Sticker());
            Running.Drag((400, 900), (1400, 200 + 20 * tool.Length));
        }
        var left = Canvas.Sheet!.Paint.Pixels.ToArray();
        Running.Tap("Done");

        OpenPage(fox);
        Assert.True(left.AsSpan().SequenceEqual(Canvas.Sheet!.Paint.Pixels));
    }

    [Fact]
    public void An_untouched_page_writes_nothing()
    {
        OpenPage(BlankPage);
        var folder = Path.GetDirectoryName(FileOf(BlankPage))!;
        Running.Play(4);
        Running.JumpTo("Room A");
        Running.Frame();

        Assert.False(Directory.Exists(folder));
    }

    [Fact]
    public void A_page_that_was_left_takes_no_memory_while_its_painting_is_saved()
    {
        var left = PaintAndLeave();
        GC.Collect();
        Assert.False(left.IsAlive);
    }

    [Theory]
    [InlineData("cut short")]
    [InlineData("too small")]
    public void A_damaged_painting_is_set_aside_with_its_icon(string damage)
    {
        OpenPage(BlankPage);
        var file = FileOf(BlankPage);
        Running.Tap((700, 500));
        Running.JumpTo("Room A");
        Running.Frame();
        File.WriteAllBytes(file, damage == "cut short" ? File.ReadAllBytes(file)[..1000] : PictureFile.ToJpeg(new Bitmap(100, 100)));

        OpenPage(BlankPage);

        Assert.False(IsPainted((700, 500)));
        Assert.True(File.Exists(file + ".damaged-1"));
        Assert.Null(IconOf(BlankPage));
    }

    [Fact]
    public void A_damaged_icon_counts_as_none()
    {
        OpenPage(BlankPage);
        Running.Tap((700, 500));
        Running.JumpTo("Room A");
        using (var icon = IconOf(BlankPage))
            Assert.Equal((440, 330), (icon!.Width, icon.Height));

        File.WriteAllText(Paintings.IconPath(BlankPage), "a letter to grandmother");

        Assert.Null(IconOf(BlankPage));
    }

    [Fact]
    public void An_icon_has_the_stickers_of_its_painting_apart()
    {
        var fox = BookSection.All[0].Pages[0];
        OpenPage(fox);
        Running.Tap((700, 500));
        Running.JumpTo("Room A");
        Assert.Null(Finish(Paintings.ReadIconStickers(fox)));

        OpenPage(fox);
        (Canvas.Line.Brush, Canvas.Line.Texture) = (new StickerStamp(), new Sprite(Paper.Sticker()));
        Running.Tap((700, 500));
        Running.JumpTo("Room A");
        using (var stickers = Finish(Paintings.ReadIconStickers(fox)))
            Assert.Equal((440, 330), (stickers!.Width, stickers.Height));

        File.WriteAllText(Path.ChangeExtension(Paintings.IconPath(fox), "stickers.png"), "a letter to grandmother");
        Assert.Null(Finish(Paintings.ReadIconStickers(fox)));
    }

    [Fact]
    public void On_a_full_disk_the_old_file_stays_and_saving_is_tried_again()
    {
        OpenPage(BlankPage);
        var file = FileOf(BlankPage);
        Running.Tap((700, 500));
        Running.Play(3.2f);
        var old = File.ReadAllBytes(file);
        // Where the new one would be written first.
        Directory.CreateDirectory(file + ".new");

        Running.Tap((900, 500));
        Running.Play(3.2f);
        Assert.Equal(old, File.ReadAllBytes(file));

        // The painting is still there, though only in memory.
        Running.JumpTo("Room A");
        Running.JumpTo(ConstantScenesName.coloringSceneName);
        Canvas.SetActivePageConfig(BlankPage);
        PlayUntil(() => Canvas.Sheet != null);
        Assert.True(IsPainted((900, 500)));

        Directory.Delete(file + ".new");
        NumberStore.Set("whatever is saved next", 1);
        Running.JumpTo("Room A");
        Assert.NotNull(IconOf(BlankPage));
        Assert.NotEqual(old, File.ReadAllBytes(file));
    }

    [Theory]
    [InlineData("minimizes")]
    [InlineData("goes to another scene")]
    public void What_a_full_disk_refuses_when_the_child_leaves_is_saved_at_the_end(string leaves)
    {
        OpenPage(BlankPage);
        var (file, icon) = (FileOf(BlankPage), Paintings.IconPath(BlankPage));
        var inTheWay = Directory.CreateDirectory(file + ".new");
        Running.Tap((700, 500));
        if (leaves == "minimizes")
            Host.Pause(true);
        else
            Running.JumpTo("Room A");
        Assert.True(SpinWait.SpinUntil(() => Running.Host.Errors.Any(), TimeSpan.FromSeconds(10)));
        inTheWay.Delete();
        Assert.False(File.Exists(icon));

        Host.Dispose();

        Assert.True(File.Exists(file) && File.Exists(icon));
    }

    [Fact]
    public void A_page_whose_drawing_is_missing_uncovers_the_scene_and_leads_back()
    {
        OpenPage(BlankPage);
        var hasFailed = false;
        Canvas._failed.Add(() => hasFailed = true);
        Signals.Get<ToggleLoadingScreenSignal>().Dispatch(true);

        Canvas.SetActivePageConfig(new ColoringPageConfig("nothing"));

        PlayUntil(() => hasFailed);
        Assert.False(Running.IsCovered);
    }

    [Fact]
    public void Of_pages_that_are_chosen_in_quick_succession_only_the_last_opens()
    {
        OpenPage(BlankPage);
        var (opened, pages) = (0, BookSection.All[0].Pages);
        Signals.Get<ToggleLoadingScreenSignal>().AddListener(_ => opened++);

        foreach (var page in (PageConfig[])[pages[0], pages[1], pages[0]])
            Canvas.SetActivePageConfig(page);
        Running.Play(1);

        Assert.Equal((1, pages[0]), (opened, Canvas.ActivePage));
    }

    /// <summary>Apart, or the test itself would hold the sheet.</summary>
    private WeakReference PaintAndLeave()
    {
        OpenPage(BlankPage);
        Running.Tap((700, 500));
        var (canvas, sheet) = (Canvas, new WeakReference(Canvas.Sheet));
        Scenes.Load("Room A");
        PlayUntil(() => canvas.IsGone);
        return sheet;
    }

    private static SetActivePageconfig OtherPage() => new() { PageCanvas = Canvas, PageConfig = BookSection.All[1].Pages[^1] };

    private static string FileOf(PageConfig page) => Path.ChangeExtension(Paintings.IconPath(page), "png");

    private Texture? IconOf(PageConfig page) => Finish(Paintings.ReadIcon(page));

    private T Finish<T>(Task<T> reading)
    {
        PlayUntil(() => reading.IsCompleted);
        return reading.Result;
    }
}
