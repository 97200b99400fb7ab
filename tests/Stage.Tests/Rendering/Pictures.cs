namespace Stage.Tests;

/// <summary>Small pictures to draw in tests.</summary>
internal static class Pictures
{
    /// <summary>One plain color, one world unit wide and high.</summary>
    public static Sprite Plain(Color color) => new(new Texture(1, 1, Pixels(color))) { PixelsPerUnit = 1 };

    /// <summary>The first color above the second.</summary>
    public static Sprite Halves(Color top, Color bottom) =>
        new(new Texture(1, 2, [.. Pixels(top), .. Pixels(bottom)]) { Smooth = false }) { PixelsPerUnit = 1 };

    private static byte[] Pixels(Color32 color) => [color.R, color.G, color.B, color.A];
}
