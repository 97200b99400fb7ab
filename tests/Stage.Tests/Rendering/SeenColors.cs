namespace Stage.Tests;

internal static class SeenColors
{
    /// <summary>Draws a frame and looks at places of the world, as a camera at its origin sees them.</summary>
    public static void AssertColors(this TestHost host, params (string Color, Vector2 Place)[] expected)
    {
        host.Frame();
        var shot = Screen.TakeScreenshot();
        var colors = expected.Select(e => shot[960 + (int)(e.Place.X * 100), 539 + (int)(e.Place.Y * 100)]);
        Assert.Equal(expected.Select(e => e.Color), colors.Select(c => $"#{c.R:x2}{c.G:x2}{c.B:x2}"));
    }
}
