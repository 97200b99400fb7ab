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

    /// <summary>The reddest pixel of the last frame, from 0 to 255.</summary>
    public static byte MostRed()
    {
        var shot = Screen.TakeScreenshot();
        var most = (byte)0;
        for (var y = 0; y < Screen.Height; y++)
            for (var x = 0; x < Screen.Width; x++)
                most = Math.Max(most, shot[x, y].R);
        return most;
    }
}
