/*
 * Renders single large letters into an offscreen window and checks the pixels of a screenshot.
 * Each test builds its own window and a TestHost on top of it, runs a frame, and decodes what
 * TakeShot returns. Both go out of scope in the reverse order, so the host is disposed before its
 * window.
 */
using SkiaSharp;

namespace Stage.Tests;

/// <summary>Letters as the graphics card shows them.</summary>
[Collection(nameof(WindowTests))]
public sealed class LetterTests
{
    [Fact]
    public void Letters_that_come_later_reach_the_graphics_card_too()
    {
        using var window = new SdlWindow(new WindowOptions { Offscreen = true, Width = 960, Height = 540 });
        using var host = new TestHost(new HostOptions { Window = window });
        host.Root.Add("camera", new Camera { Background = Color.White });
        var label = new Label { Text = ".", FontSize = 300, Color = Color.Black };
        host.Root.Add("sign", label);
        host.Frame();

        // The first frame has already drawn with an atlas that held only the dot. The middle pixel
        // turns black only if the picture of the new letter is uploaded afterwards.
        label.Text = "I";
        host.Frame();

        using var shot = SKBitmap.Decode(host.Host.Painter.TakeShot());
        Assert.Equal(SKColors.Black, shot.GetPixel(960, 540));
        Assert.Equal(SKColors.White, shot.GetPixel(860, 540));
    }

    [Theory]
    [InlineData(1, "#ff000000", "#ffff0000")]
    [InlineData(0.5f, "#ff7f7f7f", "#ffff7f7f")]
    public void An_outline_lies_around_the_letters_and_never_shines_through_them(float alpha, string letter, string outline)
    {
        using var window = new SdlWindow(new WindowOptions { Offscreen = true, Width = 1920, Height = 1080 });
        using var host = new TestHost(new HostOptions { Window = window });
        host.Root.Add("camera", new Camera { Background = Color.White });
        host.Root.Add("sign", new Label
        {
            Text = "I",
            FontSize = 300,
            Color = Color.Black.WithAlpha(alpha),
            Outline = 30,
            OutlineColor = new Color(1, 0, 0),
        });
        host.Frame();

        using var shot = SKBitmap.Decode(host.Host.Painter.TakeShot());
        var row = Enumerable.Range(860, 200).Select(x => shot.GetPixel(x, 540).ToString()).ToArray();
        // Half black over white is #7f7f7f. Red shining through from below would leave green and
        // blue darker than red.
        Assert.Equal(letter, row[100]);
        // The row crosses the outline on both sides of the stroke, up to 30 pixels each; blended
        // pixels at the edges do not match.
        Assert.InRange(row.Count(p => p == outline), 54, 60);
        Assert.Equal("#ffffffff", row[0]);
    }
}
