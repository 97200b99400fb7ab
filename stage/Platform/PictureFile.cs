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

        using var rows = new NativeBytes(width * height * 4);
        var layout = Layout(width, height, SKAlphaType.Unpremul);
        SKCodecResult result;
        fixed (Color32* first = rows.As<Color32>())
            result = codec.GetPixels(layout, (nint)first);
        if (result != SKCodecResult.Success)
            throw new InvalidDataException($"The picture of {width} x {height} is damaged: {result}");

        var picture = new Bitmap(width, height) { IsOpaque = codec.Info.AlphaType == SKAlphaType.Opaque };
        TurnOver(rows.As<Color32>(), picture.Edit(), width);
        return picture;
    }

    public static byte[] ToPng(Bitmap picture) =>
        // Four times as fast as usual, for files a quarter larger.
        Encode(picture, picture.IsOpaque ? SKAlphaType.Opaque : SKAlphaType.Unpremul, static p => p.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.Sub, 3)));

    /// <summary>These files know nothing clear: it becomes black.</summary>
    /// <param name="quality">From 0 to 100.</param>
    public static byte[] ToJpeg(Bitmap picture, int quality = 90) =>
        Encode(picture, SKAlphaType.Opaque, p => p.Encode(new SKJpegEncoderOptions(quality)));

    private static SKImageInfo Layout(int width, int height, SKAlphaType alpha) => new(width, height, SKColorType.Rgba8888, alpha);

    /// <summary>Files begin with the top row.</summary>
    private static void TurnOver(ReadOnlySpan<Color32> from, Span<Color32> to, int width)
    {
        for (; from.Length > 0; from = from[width..])
            from[..width].CopyTo(to[(from.Length - width)..]);
    }

    private static byte[] Encode(Bitmap picture, SKAlphaType alpha, Func<SKPixmap, SKData?> encode)
    {
        using var memory = new NativeBytes(picture.Pixels.Length * 4);
        var rows = memory.As<Color32>();
        TurnOver(picture.Pixels, rows, picture.Width);
        if (alpha == SKAlphaType.Opaque)
            PremultipliedPixels.Make(rows, rows);
        fixed (Color32* first = rows)
        {
            using var pixels = new SKPixmap(Layout(picture.Width, picture.Height, alpha), (nint)first);
            using var file = encode(pixels) ?? throw new InvalidOperationException($"{picture} is too large for such a file");
            return file.ToArray();
        }
    }
}
