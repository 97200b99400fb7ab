using Playhouse.Games.ColoringBook;
using SkiaSharp;

namespace Packer;

/// <summary>Shows an illustrator which areas a child can fill on a page to color, or in a picture to color by task.</summary>
public static class AreaPreview
{
    /// <summary>Turned by this much, every hue is far from the ones before.</summary>
    private const float HueStep = 137.5f;

    /// <summary>Saves the drawing with its areas shown. What can't be shown at all is an exception.</summary>
    public static (string Found, IReadOnlyList<string> Faults) Save(string drawing, string png)
    {
        var svg = SvgDrawing.Load(Path.GetFileNameWithoutExtension(drawing), drawing);
        if (!PictureLayers.AreIn(svg))
            return ($"{SaveAreas(drawing, png)} areas", []);
        var picture = new ZonedPicture(svg);
        return (ZonePreview.Save(picture, png), picture.Faults);
    }

    private static int SaveAreas(string drawing, string png)
    {
        var page = ColoringPage.Make(Path.GetFileNameWithoutExtension(drawing), drawing, folder: "");
        using var picture = new SKBitmap(new SKImageInfo(page.Areas.Width, page.Areas.Height, SKColorType.Rgba8888, SKAlphaType.Opaque));
        var count = Paint(page.Areas, page.Lines.Whole!.Pixels, picture.GetPixelSpan());
        using var file = File.Create(png);
        picture.Encode(file, SKEncodedImageFormat.Png, 90);
        return count;
    }

    private static int Paint(PageAreas areas, byte[] lines, Span<byte> pixels)
    {
        var count = 0;
        for (var i = 0; i < lines.Length; i += 4)
        {
            var area = areas[i / 4 % areas.Width, areas.Height - 1 - i / 4 / areas.Width];
            var color = SKColor.FromHsl(area * HueStep % 360, 85, 55 + area % 3 * 12);
            var clear = 255 - lines[i + 3];
            pixels[i] = (byte)(lines[i] + color.Red * clear / 255);
            pixels[i + 1] = (byte)(lines[i + 1] + color.Green * clear / 255);
            pixels[i + 2] = (byte)(lines[i + 2] + color.Blue * clear / 255);
            pixels[i + 3] = 255;
            count = Math.Max(count, area + 1);
        }
        return count;
    }
}
