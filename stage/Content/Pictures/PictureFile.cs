using System.Runtime.InteropServices;
using SkiaSharp;

namespace Stage;

/// <summary>Reads and makes the bytes of picture files. Workers may do it.</summary>
public static unsafe class PictureFile
{
    /// <summary>64 MB in memory, eight times the screen.</summary>
    private const int MaxPixels = 1 << 24;

    /// <summary>
    /// A PNG, JPEG or WebP picture. Anything else, a damaged one and one that is much too large are an
    /// <see cref="InvalidDataException"/> that says so.
    /// </summary>
    public static Bitmap Read(ReadOnlySpan<byte> file)
    {
        using var data = SKData.CreateCopy(file);
        using var codec = Open(data);
        var (width, height) = (codec.Info.Width, codec.Info.Height);
        using var rows = new NativeBytes(width * height * 4);
        Decode(codec, SKAlphaType.Unpremul, rows.As<byte>());

        var picture = new Bitmap(width, height) { IsOpaque = IsOpaque(codec) };
        TurnOver(rows.As<Color32>(), picture.Edit(), width);
        return picture;
    }

    /// <summary>Reads a picture that is only shown: it keeps no pixels at hand, and is there sooner.</summary>
    /// <param name="room">
    /// The size at which it is seen, in pixels. One that is more than twice as large is halved until it isn't, and looks as sharp.
    /// </param>
    public static Texture ReadTexture(string name, ReadOnlySpan<byte> file, Vector2? room = null)
    {
        using var data = SKData.CreateCopy(file);
        using var codec = Open(data);
        var (width, height) = (codec.Info.Width, codec.Info.Height);
        var (newWidth, newHeight) = room is { } seen ? Halved(width, height, seen) : (width, height);
        var pixels = new byte[newWidth * newHeight * 4];
        if (newWidth == width && newHeight == height)
            Decode(codec, SKAlphaType.Premul, pixels);
        else
        {
            using var rows = new NativeBytes(width * height * 4);
            Decode(codec, SKAlphaType.Premul, rows.Span);
            PictureScaler.Scale(rows.As<Color32>(), width, height, MemoryMarshal.Cast<byte, Color32>(pixels.AsSpan()), newWidth, newHeight);
        }
        return new Texture(newWidth, newHeight, pixels) { Name = name, IsOpaque = IsOpaque(codec) };
    }

    public static byte[] ToPng(Bitmap picture) =>
        // Four times as fast as usual, for files a quarter larger.
        Encode(picture, picture.IsOpaque ? SKAlphaType.Opaque : SKAlphaType.Unpremul,
            static p => p.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.Sub, 3)));

    /// <summary>Such files have no clear parts: those become black.</summary>
    /// <param name="quality">From 0 to 100.</param>
    public static byte[] ToJpeg(Bitmap picture, int quality = 90) =>
        Encode(picture, SKAlphaType.Opaque, p => p.Encode(new SKJpegEncoderOptions(quality)));

    private static SKCodec Open(SKData file)
    {
        var codec = SKCodec.Create(file) ?? throw new InvalidDataException($"These {file.Size} bytes are no PNG, JPEG or WebP picture");
        var (width, height) = (codec.Info.Width, codec.Info.Height);
        if ((long)width * height <= MaxPixels)
            return codec;
        codec.Dispose();
        throw new InvalidDataException($"The picture is {width} x {height}, which is more than {MaxPixels} pixels");
    }

    private static (int Width, int Height) Halved(int width, int height, Vector2 room)
    {
        while ((width > 1 || height > 1) && MathF.Max(width / room.X, height / room.Y) >= 2)
            (width, height) = (Math.Max(1, width / 2), Math.Max(1, height / 2));
        return (width, height);
    }

    private static void Decode(SKCodec codec, SKAlphaType alpha, Span<byte> rows)
    {
        var layout = Layout(codec.Info.Width, codec.Info.Height, alpha);
        SKCodecResult result;
        fixed (byte* first = rows)
            result = codec.GetPixels(layout, (nint)first);
        if (result != SKCodecResult.Success)
            throw new InvalidDataException($"The picture of {layout.Width} x {layout.Height} is damaged: {result}");
    }

    private static bool IsOpaque(SKCodec codec) => codec.Info.AlphaType == SKAlphaType.Opaque;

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
