using System.Runtime.InteropServices;
using SkiaSharp;

namespace Stage;

/// <summary>Reads and makes the bytes of picture files. Workers may do it.</summary>
public static unsafe class PictureFile
{
    /// <summary>64 MB in memory, eight times the screen.</summary>
    private const int MostPixels = 1 << 24;

    /// <summary>
    /// A PNG, JPEG or WebP picture. Anything else, a damaged one and one that is much too large are an
    /// <see cref="InvalidDataException"/> that says so.
    /// </summary>
    public static Bitmap Read(ReadOnlySpan<byte> file)
    {
        using var data = SKData.CreateCopy(file);
        using var codec = SKCodec.Create(data);
        if (codec == null)
            throw new InvalidDataException($"These {file.Length} bytes are no PNG, JPEG or WebP picture");
        var (width, height) = (codec.Info.Width, codec.Info.Height);
        if ((long)width * height > MostPixels)
            throw new InvalidDataException($"The picture is {width} x {height}, which is more than {MostPixels} pixels");

        var rows = new Color32[width * height];
        var layout = Layout(width, height, SKAlphaType.Unpremul);
        SKCodecResult result;
        fixed (Color32* first = rows)
            result = codec.GetPixels(layout, (nint)first);
        if (result != SKCodecResult.Success)
            throw new InvalidDataException($"The picture of {width} x {height} is damaged: {result}");

        var picture = new Bitmap(width, height) { IsOpaque = codec.Info.AlphaType == SKAlphaType.Opaque };
        for (var y = 0; y < height; y++)
            rows.AsSpan((height - 1 - y) * width, width).CopyTo(picture.Edit(0, y, width));
        return picture;
    }

    public static byte[] ToPng(Bitmap picture)
    {
        var rows = new Color32[picture.Pixels.Length];
        for (var y = 0; y < picture.Height; y++)
            RowOf(picture, y).CopyTo(FromTop(rows, picture, y));
        return Encode(rows, Layout(picture.Width, picture.Height, picture.IsOpaque ? SKAlphaType.Opaque : SKAlphaType.Unpremul), SKEncodedImageFormat.Png, 100);
    }

    /// <summary>These files know nothing clear: it becomes black.</summary>
    /// <param name="quality">From 0 to 100.</param>
    public static byte[] ToJpeg(Bitmap picture, int quality = 90)
    {
        var rows = new Color32[picture.Pixels.Length];
        for (var y = 0; y < picture.Height; y++)
            PremultipliedPixels.Make(RowOf(picture, y), FromTop(rows, picture, y));
        return Encode(rows, Layout(picture.Width, picture.Height, SKAlphaType.Opaque), SKEncodedImageFormat.Jpeg, quality);
    }

    private static SKImageInfo Layout(int width, int height, SKAlphaType alpha) => new(width, height, SKColorType.Rgba8888, alpha);

    private static ReadOnlySpan<Color32> RowOf(Bitmap picture, int y) => picture.Pixels.Slice(y * picture.Width, picture.Width);

    /// <summary>Files begin with the top row.</summary>
    private static Span<Color32> FromTop(Color32[] rows, Bitmap picture, int y) =>
        rows.AsSpan((picture.Height - 1 - y) * picture.Width, picture.Width);

    private static byte[] Encode(Color32[] rows, SKImageInfo layout, SKEncodedImageFormat format, int quality)
    {
        using var image = SKImage.FromPixelCopy(layout, MemoryMarshal.AsBytes(rows.AsSpan()));
        using var data = image.Encode(format, quality);
        return data.ToArray();
    }
}
