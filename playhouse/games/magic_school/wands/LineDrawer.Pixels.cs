namespace Playhouse.Games.MagicSchool;

// The pixels are painted here, and reach the picture once a frame.
public partial class LineDrawer
{
    /// <summary>Makes the brush's full alpha cover all.</summary>
    private const float AlphaStrength = 0.004f;

    /// <summary>Only every third pixel of a line is stamped.</summary>
    private const int StampDistance = 3;

    private Color32[] _paintPixels = [];

    /// <summary>What was kept.</summary>
    private Color32[] _clearPixels = [];
    private Color32[] _brushPixels = [];
    private int _paintTexWidth;
    private int _paintTexHeight;
    private int _brushWidth;
    private int _brushHeight;

    /// <summary>Painted, but not in the picture yet.</summary>
    private PixelArea _unseen;

    /// <summary>Painted, but not kept yet.</summary>
    private PixelArea _unkept;

    public void ReadPaintTex(Bitmap texture)
    {
        ForgetPixels();
        (_paintTexWidth, _paintTexHeight) = (texture.Width, texture.Height);
        _paintPixels = texture.Pixels.ToArray();
        _clearPixels = texture.Pixels.ToArray();
    }

    public void ReadBrushTex(Bitmap texture)
    {
        (_brushWidth, _brushHeight) = (texture.Width, texture.Height);
        _brushPixels = texture.Pixels.ToArray();
    }

    /// <summary>Its alpha stays.</summary>
    public void ApplyColorToBrush(Color32 color)
    {
        foreach (ref var pixel in _brushPixels.AsSpan())
            pixel = color with { A = pixel.A };
    }

    /// <summary>Stamps the brush around a pixel.</summary>
    public void DrawBrush(int px, int py)
    {
        var (left, bottom) = (px - _brushWidth / 2, py - _brushHeight / 2);
        var area = new PixelArea(left, bottom, left + _brushWidth, bottom + _brushHeight)
            .Intersect(new PixelArea(0, 0, _paintTexWidth, _paintTexHeight));
        if (area.IsEmpty)
            return;
        for (var y = area.Bottom; y < area.Top; y++)
        {
            var paint = _paintPixels.AsSpan(y * _paintTexWidth + area.Left, area.Width);
            var brush = _brushPixels.AsSpan((y - bottom) * _brushWidth + area.Left - left, area.Width);
            for (var x = 0; x < paint.Length; x++)
                if (brush[x].A != 0)
                    Blend(ref paint[x], brush[x]);
        }
        _unseen = _unseen.With(area);
        _unkept = _unkept.With(area);
    }

    /// <summary>Without the pixel at its start, where the line before it ended.</summary>
    public void DrawLine(Vector2 start, Vector2 end)
    {
        var (x, y) = ((int)start.X, (int)start.Y);
        var (endX, endY) = ((int)end.X, (int)end.Y);
        var (wayX, wayY) = (Math.Abs(endX - x), Math.Abs(endY - y));
        var (stepX, stepY) = (x < endX ? 1 : -1, y < endY ? 1 : -1);
        var error = wayX - wayY;
        for (var count = 1; x != endX || y != endY; count++)
        {
            var twice = 2 * error;
            if (twice > -wayY)
            {
                error -= wayY;
                x += stepX;
            }
            if (twice < wayX)
            {
                error += wayX;
                y += stepY;
            }
            if (count % StampDistance == 0)
                DrawBrush(x, y);
        }
    }

    /// <summary>Takes away what was painted since the last <see cref="UpdateClearPixels"/>.</summary>
    public void Clear()
    {
        CopyPainted(_clearPixels, _paintPixels);
        _unseen = _unseen.With(_unkept);
        _unkept = default;
        UpdateTexture();
    }

    /// <summary>Keeps all that is painted.</summary>
    public void UpdateClearPixels()
    {
        CopyPainted(_paintPixels, _clearPixels);
        _unkept = default;
    }

    /// <summary>Brings to the picture what was painted since the last frame. Called once a frame.</summary>
    public void UpdateTexture()
    {
        if (_paintTexture == null || _unseen.IsEmpty)
            return;
        for (var y = _unseen.Bottom; y < _unseen.Top; y++)
        {
            var row = _paintPixels.AsSpan(y * _paintTexWidth + _unseen.Left, _unseen.Width);
            row.CopyTo(_paintTexture.Edit(_unseen.Left, y, _unseen.Width));
        }
        _unseen = default;
    }

    /// <summary>Nothing more will be painted: only the picture stays.</summary>
    public void FinishPainting()
    {
        UpdateTexture();
        ForgetPixels();
    }

    private void ForgetPixels()
    {
        _paintPixels = _clearPixels = [];
        _paintTexWidth = _paintTexHeight = 0;
        _unseen = _unkept = default;
    }

    private static void Blend(ref Color32 paint, Color32 brush)
    {
        if (paint.R != brush.R || paint.G != brush.G || paint.B != brush.B)
        {
            var share = Math.Min(brush.A * AlphaStrength, 1);
            paint.R = (byte)(paint.R + (brush.R - paint.R) * share);
            paint.G = (byte)(paint.G + (brush.G - paint.G) * share);
            paint.B = (byte)(paint.B + (brush.B - paint.B) * share);
        }
        paint.A = Math.Max(paint.A, brush.A);
    }

    /// <summary>Copies only what isn't kept yet: all else is the same in both.</summary>
    private void CopyPainted(Color32[] from, Color32[] to)
    {
        for (var y = _unkept.Bottom; y < _unkept.Top; y++)
        {
            var start = y * _paintTexWidth + _unkept.Left;
            from.AsSpan(start, _unkept.Width).CopyTo(to.AsSpan(start));
        }
    }
}
