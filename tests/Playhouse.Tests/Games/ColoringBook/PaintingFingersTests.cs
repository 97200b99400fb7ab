using Playhouse.Games.ColoringBook;
using Playhouse.Shell;

namespace Playhouse.Tests.Games.ColoringBook;

public sealed class PaintingFingersTests : DrawingSceneTests
{
    public PaintingFingersTests() => OpenPage(BlankPage);

    [Fact]
    public void Every_finger_paints_in_the_frame_of_its_press_and_goes_on_by_itself()
    {
        for (var finger = 0; finger < 3; finger++)
        {
            Running.Press((500, 300 + finger * 200), finger);
            Assert.True(IsPainted((500, 300 + finger * 200)));
        }

        Running.Move((900, 500), finger: 1);
        Running.Release(finger: 0);
        Running.Move((900, 700), finger: 2);

        Assert.Equal([false, true, true], new[] { 300, 500, 700 }.Select(height => IsPainted((700, height))));
    }

    [Theory]
    [InlineData(0, 0, false)]
    [InlineData(0, 0.6f, true)]
    [InlineData(300, 0, true)]
    [InlineData(300, 0, true, "Stickers")]
    public void A_finger_that_comes_with_the_page_paints_once_it_does_more_than_tap(
        float way, float seconds, bool paints, string tool = "Brush")
    {
        Open(ConstantScenesName.coloringSceneName);
        Running.Tap(tool);

        Running.Carry((700, 500), (700 + way, 500), seconds: 0.1f);
        Running.Play(seconds);
        Running.Release();
        Running.Frame();

        Assert.Equal(paints, Canvas.Sheet!.Version > 0);
    }

    [Fact]
    public void A_stroke_that_leaves_the_paper_presses_nothing_and_comes_back_without_a_line()
    {
        Running.Drag((400, 900), (600, 900));
        Running.Press((400, 675));
        Running.Move("Undo");
        Running.Move((100, 300));
        Running.Move((400, 300));
        Running.Release();

        Assert.True(IsPainted((500, 900)));
        Assert.Equal([true, false, false, true], new[] { 675, 560, 420, 300 }.Select(height => IsPainted((245, height))));

        Running.Carry((400, 500), "Done");
        Running.Release();
        Running.Play(0.5f);
        Assert.NotNull(Canvas);
    }

    [Theory]
    [InlineData("Brush", true)]
    [InlineData("MagicStick", false)]
    [InlineData("Stickers", false)]
    public void What_draws_may_start_on_the_desk_beside_the_paper(string tool, bool draws)
    {
        Running.Tap(tool);
        // A quick finger, far beyond the edge in the next frame.
        Running.Drag((200, 700), (500, 550), seconds: HostClock.SteadyFrame);
        Running.Play(0.5f);

        Assert.Equal([draws, false, false], new Vector2[] { (245, 677), (245, 625), (560, 550) }.Select(IsPainted));
    }

    [Fact]
    public void A_finger_on_a_button_or_on_a_screen_paints_nothing()
    {
        Running.Drag("Undo", (700, 700));
        ScreenIds.ForParents.Show();
        Running.Play(1);
        Running.Drag((500, 500), (900, 500));

        Assert.Equal(0, Canvas.Sheet!.Version);
    }

    [Fact]
    public void An_undo_ends_the_stroke_of_a_finger_that_is_still_down()
    {
        Running.Carry((500, 500), (700, 500));
        Running.Tap("Undo", finger: 1);
        Running.Move((900, 500));
        Running.Release();

        Assert.False(IsPainted((600, 500)) || IsPainted((850, 500)));

        Running.Tap("Redo");
        Assert.True(IsPainted((600, 500)));
    }

    [Fact]
    public void Quick_taps_on_undo_take_back_a_stroke_each_and_nothing_that_is_painted_meanwhile()
    {
        Vector2[] places = [(500, 300), (500, 500), (500, 700)];
        foreach (var place in places)
            Running.Drag(place, place + (100, 0));
        foreach (var _ in places)
            Running.Tap("Undo");
        Running.Play(1);
        Assert.DoesNotContain(places, IsPainted);

        Running.Tap("Redo");
        Running.Tap("Redo");
        Running.Drag((900, 300), (1000, 300));
        Running.Play(1);
        Assert.True(IsPainted((900, 300)));
        Assert.False(IsPainted(places[1]));
    }

    [Fact]
    public void Taps_on_undo_beyond_the_last_step_take_nothing_from_redo()
    {
        for (var height = 200; height <= 800; height += 100)
            Running.Drag((500, height), (600, height));
        Running.Drum(1.5f, 8, "Undo");
        Running.Tap("Redo");
        Running.Play(2);

        Assert.Equal([true, false], new[] { 200, 300 }.Select(height => IsPainted((550, height))));
    }

    [Fact]
    public void Fills_in_a_color_that_was_only_just_chosen_all_come_a_moment_later()
    {
        OpenPage(BookSection.All[0].Pages[0]);
        Running.Tap("MagicStick");
        Running.Play(1);
        var (sky, meadow) = ((Vector2)(600, 900), (Vector2)(1200, 60));
        Running.Tap(sky);
        Canvas.Line.Color = Palette.Colors[0].Color;
        Running.Tap(sky);
        Running.Tap(meadow);
        Running.Play(1);

        Assert.Equal([BrushColor, BrushColor], new[] { sky, meadow }.Select(ColorAt));
    }

    [Fact]
    public void What_is_tapped_gets_the_color_that_was_chosen_then()
    {
        var (sky, sun) = FillSky();
        Canvas.Line.Color = Palette.Colors[0].Color;
        var chosen = BrushColor;
        Running.Tap(sky);
        Running.Tap(sun);
        Assert.Equal(chosen, ColorAt(sun));

        Canvas.Line.Color = Palette.Colors[1].Color;
        Running.Tap("Brush");
        Running.Play(1);
        Assert.Equal([chosen, chosen], new[] { sky, sun }.Select(ColorAt));
    }

    [Fact]
    public void Undo_takes_back_a_fill_that_was_tapped_only_just_before()
    {
        var (sky, _) = FillSky();
        var first = BrushColor;
        Canvas.Line.Color = Palette.Colors[0].Color;
        Running.Tap(sky);
        Running.Tap("Undo");
        Running.Play(1);
        Assert.Equal(first, ColorAt(sky));

        Running.Tap("Redo");
        Assert.Equal(BrushColor, ColorAt(sky));
    }

    [Fact]
    public void A_sticker_hangs_at_its_finger_until_it_is_let_go()
    {
        Running.Tap("Stickers");
        Running.Carry((500, 500), (900, 600));
        Assert.Equal(0, Canvas.Sheet!.Version);
        Assert.Equal((900, 600), Camera.Main!.ToScreen(Scenes.Find("Sticker")!.Transform.Position));

        Running.Release();
        Running.Frame();

        Assert.Null(Scenes.Find("Sticker"));
    }

    [Theory]
    [InlineData(900, 600, true)]
    [InlineData(1700, 850, false)]
    public void A_sticker_is_pulled_from_its_strip_onto_the_paper(float x, float y, bool sticks)
    {
        Running.Tap("Stickers");
        Running.Play(1);
        Running.Carry((1850, 660), (x, y));
        Assert.Equal((x, y), Camera.Main!.ToScreen(Scenes.Find("Sticker")!.Transform.Position));

        Running.Release();
        Running.Frame();

        Assert.Null(Scenes.Find("Sticker"));
        Assert.Equal(sticks, Canvas.Sheet!.Version > 0);
    }

    /// <summary>Opens a drawing, and fills its sky.</summary>
    private (Vector2 Sky, Vector2 Sun) FillSky()
    {
        OpenPage(BookSection.All[0].Pages[0]);
        Running.Tap("MagicStick");
        Running.Play(1);
        Running.Tap((600, 900));
        return ((600, 900), (430, 900));
    }
}
