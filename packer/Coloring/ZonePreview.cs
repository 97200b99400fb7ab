/*
 * Paints a zoned picture in its finished colors into a PNG and returns a text report on it. Save
 * first has Paint fill the bitmap's bytes, then draws a ring on top for each zone's value, and at
 * last writes the file. IsSmall decides both the color of a ring and which zones Describe reports,
 * so that picture and text agree.
 */
using Playhouse.Games.ColoringByTask;
using SkiaSharp;

namespace Packer;

/// <summary>Shows an illustrator the zones of a picture that is colored by task, and where their values will stand.</summary>
internal static class ZonePreview
{
    private static readonly SKColor _small = new(0xff, 0, 0);
    private static readonly SKColor _good = new(0, 0, 0);

    /// <summary>Returns what it has found out, a line each.</summary>
    public static string Save(ZonedPicture picture, string png)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(ZonedPicture.Width, ZonedPicture.Height, SKColorType.Rgba8888, SKAlphaType.Opaque));
        Paint(picture, bitmap.GetPixelSpan());
        using var canvas = new SKCanvas(bitmap);
        foreach (var zone in picture.Zones)
        {
            var color = IsSmall(zone) ? _small : _good;
            using var ring = new SKPaint { IsStroke = true, IsAntialias = true, StrokeWidth = 4, Color = color };
            // Labels count from the middle of the picture with y upwards, the canvas from its
            // upper left with y downwards: a label at (-80, 20) gets its ring around (600, 400).
            var (x, y) = (ZonedPicture.Width / 2f + zone.LabelX, ZonedPicture.Height / 2f - zone.LabelY);
            canvas.DrawOval(x, y, zone.Width / 2, zone.Height / 2, ring);
        }
        using var file = File.Create(png);
        bitmap.Encode(file, SKEncodedImageFormat.Png, 90);
        return Describe(picture);
    }

    private static void Paint(ZonedPicture picture, Span<byte> pixels)
    {
        var colors = picture.Zones.Select(z => SKColor.TryParse(z.Color, out var color) ? color : SKColors.White).ToArray();
        for (var i = 0; i < picture.Map.Length; i++)
        {
            var pixel = pixels.Slice(i * 4, 4);
            var color = picture.Map[i] < 0 ? SKColors.White : colors[picture.Map[i]];
            pixel[0] = color.Red;
            pixel[1] = color.Green;
            pixel[2] = color.Blue;
            pixel[3] = 255;
            // Lines go first and parts last, as each call works on what the one before left in the
            // pixel.
            Picture.Cover(pixel, picture.Lines.Pixels.AsSpan(i * 4, 4));
            Picture.Cover(pixel, picture.Parts.Pixels.AsSpan(i * 4, 4));
        }
    }

    /// <summary>
    /// Rounds as the report does, so that 43.6 passes as 44 and no zone is reported for showing 44
    /// pixels where 44 are enough.
    /// </summary>
    private static bool IsSmall(PictureZone zone) => MathF.Round(zone.DigitHeight) < ValuePlaces.GoodDigits;

    private static string Describe(ZonedPicture picture)
    {
        var (zones, paints) = (picture.Zones, picture.Zones.CountBy(z => z.Color));
        var small = zones.Index().Where(z => IsSmall(z.Item)).Select(z =>
            $"Zone {z.Index + 1} ({z.Item.Color}) shows a sum {z.Item.DigitHeight:0} pixels high, " +
            $"{ValuePlaces.GoodDigits} can be read well");
        return string.Join('\n',
            [$"{zones.Count} zones in {paints.Count()} colors: {string.Join(", ", paints.Select(p => $"{p.Value} x {p.Key}"))}", .. small]);
    }
}
