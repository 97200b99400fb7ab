/*
 * Renders SVG elements through Svg.Skia into pictures that keep their scale and their corner in
 * the drawing's coordinates. Cut serves single runs: it draws them with a margin, has Opaque find
 * the box they fill and copies that. Whole serves complete drawings and keeps their full size,
 * without a margin. Both go through Draw, which writes viewBox, width and height into the element
 * it is given, so callers must hand over one that may change.
 */
using System.Globalization;
using System.Xml.Linq;
using SkiaSharp;
using Svg.Skia;

namespace Packer;

/// <summary>Draws the runs of a drawing and cuts each to what is opaque.</summary>
internal static class Rasterizer
{
    /// <summary>Layers reach past the drawing's edges; what reaches further than this is drawn again with more around.</summary>
    private const int Around = 128;
    private const int MostAround = 512;

    /// <summary>Null when the shapes draw nothing.</summary>
    public static Picture? Cut(SvgDrawing drawing, XElement shapes, float scale)
    {
        for (var around = Around; ; around *= 4)
        {
            using var bitmap = Draw(drawing, shapes, scale, around);
            var box = Opaque(bitmap);
            if (box.IsEmpty)
                return null;
            // What touches the bitmap's rim may go on beyond it, so a second round draws with 512
            // around instead of 128. If it still touches then, it is accepted as cut.
            var cut = box.Left == 0 || box.Top == 0 || box.Right == bitmap.Width || box.Bottom == bitmap.Height;
            if (cut && around < MostAround)
                continue;

            // One clear pixel around keeps the edges smooth when the part turns.
            box.Inflate(1, 1);
            // The box counts pixels of the enlarged bitmap, the corner drawing units: with X at 0,
            // 128 around, scale 2 and Left at 300, it lies at -128 + 150 = 22.
            return Copy(bitmap, box, scale, (drawing.X - around + box.Left / scale, drawing.Y - around + box.Top / scale));
        }
    }

    /// <summary>The shapes on a picture of the drawing's own size.</summary>
    public static Picture Whole(SvgDrawing drawing, XElement shapes, float scale)
    {
        using var bitmap = Draw(drawing, shapes, scale, 0);
        return Copy(bitmap, new SKRectI(0, 0, bitmap.Width, bitmap.Height), scale, (drawing.X, drawing.Y));
    }

    private static SKBitmap Draw(SvgDrawing drawing, XElement shapes, float scale, int around)
    {
        var (width, height) = (drawing.Width + 2 * around, drawing.Height + 2 * around);
        shapes.SetAttributeValue("viewBox",
            string.Create(CultureInfo.InvariantCulture, $"{drawing.X - around} {drawing.Y - around} {width} {height}"));
        shapes.SetAttributeValue("width", width.ToString(CultureInfo.InvariantCulture));
        shapes.SetAttributeValue("height", height.ToString(CultureInfo.InvariantCulture));

        using var svg = new SKSvg();
        if (svg.FromSvg(shapes.ToString(SaveOptions.DisableFormatting)) is not { } picture)
            throw new PackError(PackError.Unreadable, drawing.File, "The drawing can't be drawn");

        var size = new SKImageInfo((int)MathF.Ceiling(width * scale), (int)MathF.Ceiling(height * scale), SKColorType.Rgba8888,
            SKAlphaType.Premul);
        var bitmap = new SKBitmap(size);
        bitmap.Erase(SKColors.Transparent);
        using var canvas = new SKCanvas(bitmap);
        canvas.Scale(scale);
        canvas.DrawPicture(picture);
        return bitmap;
    }

    private static SKRectI Opaque(SKBitmap bitmap)
    {
        var pixels = bitmap.GetPixelSpan();
        var stride = bitmap.Width * 4;
        // Right and bottom are exclusive, and top stays -1 until a row holds a byte other than 0.
        // A row whose first such byte is 23 and last is 43 reaches from pixel 5 to 11.
        var (left, top, right, bottom) = (int.MaxValue, -1, 0, 0);
        for (var y = 0; y < bitmap.Height; y++)
        {
            var row = pixels.Slice(y * stride, stride);
            var first = row.IndexOfAnyExcept((byte)0);
            if (first < 0)
                continue;
            if (top < 0)
                top = y;
            bottom = y + 1;
            left = Math.Min(left, first / 4);
            right = Math.Max(right, row.LastIndexOfAnyExcept((byte)0) / 4 + 1);
        }
        return top < 0 ? SKRectI.Empty : new SKRectI(left, top, right, bottom);
    }

    private static Picture Copy(SKBitmap bitmap, SKRectI box, float scale, (float, float) corner)
    {
        var picture = new Picture(box.Width, box.Height, new byte[box.Width * box.Height * 4]) { Corner = corner, Scale = scale };
        var pixels = bitmap.GetPixelSpan();
        // The box that Cut has inflated may lie a pixel outside the bitmap, so only the overlap is
        // copied. With Left at -1 a row starts 4 bytes in, and the border stays clear because the
        // new array holds zeros.
        var (left, right) = (Math.Max(0, box.Left), Math.Min(bitmap.Width, box.Right));
        for (var y = Math.Max(0, box.Top); y < Math.Min(bitmap.Height, box.Bottom); y++)
            pixels.Slice((y * bitmap.Width + left) * 4, (right - left) * 4).CopyTo(picture.Row(y - box.Top)[((left - box.Left) * 4)..]);
        return picture;
    }
}
