using SkiaSharp;

namespace Stage.Tests;

internal static class SeenColors
{
    /// <summary>Draws a frame and looks at places of the world, as a camera at its origin sees them.</summary>
    public static void AssertColors(this TestHost host, params (string Color, Vector2 Place)[] expected)
    {
        host.Frame();
        using var shot = SKBitmap.Decode(host.Host.Painter.TakeShot());
        Assert.Equal((Screen.Width, Screen.Height), (shot.Width, shot.Height));
        var colors = expected.Select(e => shot.GetPixel(960 + (int)(e.Place.X * 100), 540 - (int)(e.Place.Y * 100)));
        Assert.Equal(expected.Select(e => e.Color), colors.Select(c => $"#{c.Red:x2}{c.Green:x2}{c.Blue:x2}"));
    }
}
