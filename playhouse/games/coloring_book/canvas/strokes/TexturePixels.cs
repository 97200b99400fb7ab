namespace Playhouse.Games.ColoringBook;

/// <summary>The pixels of patterns and stickers. Each is read from the graphics card once, which takes a moment.</summary>
internal sealed class TexturePixels
{
    private readonly Dictionary<Sprite, Bitmap> _read = [];

    /// <summary>As large as the sprite is shown.</summary>
    public Bitmap Of(Sprite sprite)
    {
        if (_read.TryGetValue(sprite, out var pixels))
            return pixels;
        pixels = Bitmap.Of(sprite);
        int width = (int)MathF.Round(sprite.Size.X), height = (int)MathF.Round(sprite.Size.Y);
        if ((width, height) != (pixels.Width, pixels.Height))
            pixels = pixels.Scaled(width, height);
        return _read[sprite] = pixels;
    }
}
