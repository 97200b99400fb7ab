namespace Playhouse.Games.ColoringBook;

/// <summary>
/// The pixels of patterns and stickers, which come one to one to the sheet. Each picture is read from the graphics card once, which takes a
/// moment.
/// </summary>
internal sealed class TexturePixels
{
    private readonly Dictionary<Sprite, Bitmap> _read = [];

    public Bitmap Of(Sprite sprite)
    {
        if (!_read.TryGetValue(sprite, out var pixels))
            _read.Add(sprite, pixels = Bitmap.Of(sprite));
        return pixels;
    }
}
