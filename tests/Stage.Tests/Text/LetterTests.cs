using SkiaSharp;

namespace Stage.Tests;

/// <summary>Letters as the graphics card shows them.</summary>
[Collection(nameof(WindowTests))]
public sealed class LetterTests
{
    [Fact]
    public void Letters_that_come_later_reach_the_graphics_card_too()
    {
        using var window = new GameWindow(new WindowOptions { Offscreen = true, Width = 960, Height = 540 });
        using var host = new TestHost(new HostOptions { Window = window });
        host.Root.Add("camera", new Camera { Background = Color.White });
        var label = new Label { Text = ".", FontSize = 300, Color = Color.Black };
        host.Root.Add("sign", label);
        host.Frame();

        label.Text = "I";
        host.Frame();

        using var shot = SKBitmap.Decode(host.Host.Painter.TakeShot());
        Assert.Equal(SKColors.Black, shot.GetPixel(960, 540));
        Assert.Equal(SKColors.White, shot.GetPixel(860, 540));
    }
}
