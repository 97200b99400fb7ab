/*
 * Caches glyph pictures by font, size, shift and outline width, so that a repeated key costs one
 * lookup. On a miss the glyph's path is scaled and shifted, rasterised into a shared scratch
 * buffer, and copied to a free spot on a page. The picture returned holds the page's texture, the
 * spot, and the offsets from pen and baseline. When the pages run out, they and the lookup are
 * emptied together.
 */
using SkiaSharp;

namespace Stage;

/// <summary>Draws each glyph once at each size, white, and keeps it on a page that all labels share.</summary>
internal sealed class GlyphAtlas
{
    // Of 4 MB each.
    private const int MaxPages = 8;

    private readonly Dictionary<GlyphKey, GlyphPicture> _glyphs = [];
    private readonly List<GlyphPage> _pages = [];
    private byte[] _pixels = new byte[64 * 64 * 4];

    public int PageCount => _pages.Count;

    public GlyphPicture Get(in GlyphKey key)
    {
        // Glyphs without a shape are stored too, as a default picture, so their outline is looked
        // up only once. The entry is added after drawing, so it survives when Place empties the
        // lookup.
        if (!_glyphs.TryGetValue(key, out var picture))
            _glyphs.Add(key, picture = Draw(key));
        return picture;
    }

    private GlyphPicture Draw(in GlyphKey key)
    {
        using var shape = key.Font.Outline(key.Id, key.Size / 4f);
        if (shape == null)
            return default;
        shape.Offset(key.Shift / 4f, 0);
        var bounds = shape.TightBounds;
        bounds.Inflate(key.Outline / 4f, key.Outline / 4f);
        // Rounds away from the middle to whole pixels, so softened edges aren't cut off: -0.3 to
        // 5.2 becomes -1 to 6.
        var edges = SKRectI.Ceiling(bounds, outwards: true);
        var (width, height) = (edges.Width, edges.Height);
        if (width <= 0 || height <= 0)
            return default;
        Rasterise(shape, key.Outline / 4f, edges);

        var (page, x, y) = Place(width, height);
        page.Write(x, y, width, height, _pixels.AsSpan(0, width * height * 4));
        // Places count from the top but the source from the bottom: 20 high at y 1 gives 1024 - 1
        // - 20 = 1003.
        var source = new Rect(x, GlyphPage.Side - y - height, width, height);
        return new GlyphPicture(page.Texture, source, edges.Left, -edges.Bottom);
    }

    private unsafe void Rasterise(SKPath shape, float outline, SKRectI edges)
    {
        var info = new SKImageInfo(edges.Width, edges.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        if (_pixels.Length < info.BytesSize)
            _pixels = new byte[info.BytesSize * 2];
        fixed (byte* pixels = _pixels)
        {
            using var surface = SKSurface.Create(info, (nint)pixels);
            // The buffer still holds the glyph before.
            surface.Canvas.Clear();
            surface.Canvas.Translate(-edges.Left, -edges.Top);
            if (outline == 0)
                Fill(surface.Canvas, shape, SKBlendMode.SrcOver);
            else
                DrawOutline(surface.Canvas, shape, outline);
            surface.Canvas.Flush();
        }
    }

    /// <summary>
    /// Only around the letter, which may be see-through; it reaches a pixel below it, so that no gap opens when both are drawn at another
    /// size.
    /// </summary>
    private static void DrawOutline(SKCanvas canvas, SKPath shape, float width)
    {
        Fill(canvas, shape, SKBlendMode.SrcOver);
        Stroke(canvas, shape, width, SKBlendMode.SrcOver);
        using var cut = new SKPaint { BlendMode = SKBlendMode.DstOut };
        // The layer collects the letter less a rim one pixel wide; Restore then cuts that out of
        // the thickened letter, which leaves the ring.
        canvas.SaveLayer(cut);
        Fill(canvas, shape, SKBlendMode.SrcOver);
        Stroke(canvas, shape, 1, SKBlendMode.DstOut);
        canvas.Restore();
    }

    private static void Fill(SKCanvas canvas, SKPath shape, SKBlendMode mode)
    {
        using var paint = new SKPaint { Color = SKColors.White, IsAntialias = true, BlendMode = mode };
        canvas.DrawPath(shape, paint);
    }

    /// <param name="width">To each side of the edge.</param>
    private static void Stroke(SKCanvas canvas, SKPath shape, float width, SKBlendMode mode)
    {
        using var paint = new SKPaint
        {
            Color = SKColors.White,
            IsAntialias = true,
            BlendMode = mode,
            Style = SKPaintStyle.Stroke,
            StrokeWidth = width * 2,
            StrokeJoin = SKStrokeJoin.Round,
        };
        canvas.DrawPath(shape, paint);
    }

    private (GlyphPage Page, int X, int Y) Place(int width, int height)
    {
        foreach (var page in _pages)
            if (page.TryPlace(width, height, out var x, out var y))
                return (page, x, y);
        // Each size at which a camera rests adds letters. Labels keep the pages that they show; the others go.
        if (_pages.Count == MaxPages)
        {
            // Both go together: pictures left in the lookup would keep the old textures alive.
            _pages.Clear();
            _glyphs.Clear();
        }
        var fresh = new GlyphPage(_pages.Count);
        _pages.Add(fresh);
        fresh.TryPlace(width, height, out var left, out var top);
        return (fresh, left, top);
    }
}
