/*
 * Gives tests a picture to compare by unpacking each sprite's page and blending its pixels over
 * those drawn before, in the order in which GetAllBelow finds the renderers.
 */
namespace Stage.Tests;

/// <summary>Draws unturned sprites of one scale without a graphics card, pixel by pixel.</summary>
internal static class Flat
{
    /// <summary>The object's origin stands in the middle; four bytes a pixel, premultiplied.</summary>
    public static byte[] Draw(SceneObject root, int width, int height)
    {
        var picture = new byte[width * height * 4];
        foreach (var renderer in root.GetAllBelow<SpriteRenderer>())
            Draw(renderer.Sprite!, renderer.Transform.Position, picture, width, height);
        return picture;
    }

    private static void Draw(Sprite sprite, Vector2 at, byte[] picture, int width, int height)
    {
        var (source, page) = (sprite.Source, (TexturePage)sprite.Texture);
        var pixels = new byte[page.ByteCount];
        page.Unpack(pixels);
        // Pivots are measured in pixels from the lower left corner, while rows count downward, so
        // the top needs the height minus the pivot.
        var left = (int)MathF.Round(width / 2 + at.X * sprite.PixelsPerUnit - sprite.Pivot.X);
        var top = (int)MathF.Round(height / 2 - at.Y * sprite.PixelsPerUnit - (source.Height - sprite.Pivot.Y));
        for (var y = 0; y < source.Height; y++)
            for (var x = 0; x < source.Width; x++)
            {
                if (left + x < 0 || left + x >= width || top + y < 0 || top + y >= height)
                    continue;
                var from = pixels.AsSpan((((int)(page.Height - source.Top) + y) * page.Width + (int)source.X + x) * 4, 4);
                var to = picture.AsSpan(((top + y) * width + left + x) * 4, 4);
                // The source already holds its alpha, so only what lies beneath is weakened: alpha
                // 51 leaves 100 at 80, and 255 replaces it.
                for (var i = 0; i < 4; i++)
                    to[i] = (byte)(from[i] + to[i] * (255 - from[3]) / 255);
            }
    }
}
