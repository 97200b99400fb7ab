using SkiaSharp;

namespace Stage;

/// <summary>Draws each glyph once at each size, white, and keeps it on a page that all labels share.</summary>
internal sealed class GlyphAtlas
{
    // Of 4 MB each.
    private const int MostPages = 8;

    private readonly Dictionary<GlyphKey, GlyphPicture> _glyphs = [];
    private readonly List<GlyphPage> _pages = [];
    private byte[] _pixels = new byte[64 * 64 * 4];

    public int PageCount => _pages.Count;

    public GlyphPicture Get(in GlyphKey key)
    {
        if (!_glyphs.TryGetValue(key, out var picture))
            _glyphs.Add(key, picture = Draw(key));
        return picture;
    }

    private GlyphPicture Draw(in GlyphKey key)
    {
        using var outline = key.Font.Outline(key.Id, key.Size / 4f);
        if (outline == null)
            return default;
        outline.Offset(key.Shift / 4f, 0);
        var edges = SKRectI.Ceiling(outline.TightBounds, outwards: true);
        var (width, height) = (edges.Width, edges.Height);
        if (width <= 0 || height <= 0)
            return default;
        Rasterise(outline, edges);

        var (page, x, y) = Place(width, height);
        page.Write(x, y, width, height, _pixels.AsSpan(0, width * height * 4));
        var source = new Rect(x, GlyphPage.Side - y - height, width, height);
        return new GlyphPicture(page.Texture, source, edges.Left, -edges.Bottom);
    }

    private unsafe void Rasterise(SKPath outline, SKRectI edges)
    {
        var info = new SKImageInfo(edges.Width, edges.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        if (_pixels.Length < info.BytesSize)
            _pixels = new byte[info.BytesSize * 2];
        fixed (byte* pixels = _pixels)
        {
            using var surface = SKSurface.Create(info, (nint)pixels);
            using var paint = new SKPaint { Color = SKColors.White, IsAntialias = true };
            surface.Canvas.Clear();
            surface.Canvas.Translate(-edges.Left, -edges.Top);
            surface.Canvas.DrawPath(outline, paint);
            surface.Canvas.Flush();
        }
    }

    private (GlyphPage Page, int X, int Y) Place(int width, int height)
    {
        foreach (var page in _pages)
            if (page.TryPlace(width, height, out var x, out var y))
                return (page, x, y);
        // Each size at which a camera rests adds letters. Labels keep the pages that they show; the others go.
        if (_pages.Count == MostPages)
        {
            _pages.Clear();
            _glyphs.Clear();
        }
        var fresh = new GlyphPage(_pages.Count);
        _pages.Add(fresh);
        fresh.TryPlace(width, height, out var left, out var top);
        return (fresh, left, top);
    }
}
