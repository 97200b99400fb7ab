namespace Playhouse.Games.Garage;

/// <summary>
/// How a painted body looks on the way. Small in the picture, paint would flicker without mipmaps, which are too slow to make at each
/// stroke.
/// </summary>
internal sealed class PaintThumbnail(SpriteRenderer body) : IDisposable
{
    private Texture? _small;

    /// <summary>Lets the body show a small copy until this is disposed of, which frees the painting's room on the graphics card.</summary>
    /// <param name="size">The copy's size in pixels: no more than the body's own drawing has is needed.</param>
    public void Show(Bitmap painting, Vector2 size)
    {
        _small?.Dispose();
        using var small = painting.Scaled((int)MathF.Round(size.X), (int)MathF.Round(size.Y));
        _small = new Texture(small) { Mipmaps = true };
        body.Sprite = body.Sprite!.Repainted(_small);
        painting.ReleaseDeviceMemory();
    }

    /// <summary>The body shows the painting itself again.</summary>
    public void End(Bitmap painting)
    {
        if (_small == null)
            return;
        body.Sprite = body.Sprite!.Repainted(painting);
        Dispose();
    }

    public void Dispose()
    {
        _small?.Dispose();
        _small = null;
    }
}
