using SkiaSharp;

namespace Director;

/// <summary>Pictures of two tours, each before and after side by side, with its name. What doesn't fit comes on further sheets.</summary>
internal static class DifferenceSheet
{
    private const int Columns = 2;
    private const int Rows = 5;
    private const int Width = 480;
    private const int Height = 270;
    private const int Heading = 30;
    private const int Gap = 8;

    /// <returns>The files that it has written.</returns>
    public static IEnumerable<string> Write(string file, string before, string after, (string Name, double Share)[] pictures)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        foreach (var (i, page) in pictures.Chunk(Columns * Rows).Index())
        {
            var name = i == 0 ? file : Path.ChangeExtension(file, null) + $"-{i + 1}" + Path.GetExtension(file);
            File.WriteAllBytes(name, Draw(before, after, page));
            yield return name;
        }
    }

    private static byte[] Draw(string before, string after, (string Name, double Share)[] pictures)
    {
        const int pair = 2 * Width + Gap;
        const int row = Heading + Height + Gap;
        using var sheet = SKSurface.Create(new SKImageInfo(Columns * (pair + Gap), (pictures.Length + Columns - 1) / Columns * row));
        sheet.Canvas.Clear(SKColors.DarkSlateGray);
        using var typeface = SKTypeface.FromFile(Path.Combine(AppContext.BaseDirectory, "fonts", "OpenSans-SemiBold.ttf"));
        using var font = new SKFont(typeface, 20);
        using var white = new SKPaint { Color = SKColors.White, IsAntialias = true };
        foreach (var (i, (name, share)) in pictures.Index())
        {
            var (x, y) = (i % Columns * (pair + Gap), i / Columns * row);
            sheet.Canvas.DrawText($"{name}  {share:0.0 %}", x + Gap, y + Heading - Gap, SKTextAlign.Left, font, white);
            Draw(sheet.Canvas, Path.Combine(before, name), x, y + Heading);
            Draw(sheet.Canvas, Path.Combine(after, name), x + Width + Gap, y + Heading);
        }
        using var image = sheet.Snapshot();
        using var data = image.Encode(SKEncodedImageFormat.Png, 100);
        return data.ToArray();
    }

    private static void Draw(SKCanvas canvas, string file, int x, int y)
    {
        using var picture = SKImage.FromEncodedData(file);
        canvas.DrawImage(picture, SKRect.Create(x, y, Width, Height), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
    }
}
