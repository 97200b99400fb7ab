using Packer;
using SkiaSharp;

namespace Bookmaker;

/// <summary>Writes pictures that are too large to be unpacked while a finger turns the page, as WebP would be.</summary>
internal static class PictureWriter
{
    private const int Quality = 92;

    /// <summary>A JPEG, for a picture without holes.</summary>
    public static byte[] ToJpeg(Picture picture) =>
        Write(picture, SKAlphaType.Opaque, pixmap =>
            pixmap.Encode(new SKJpegEncoderOptions(Quality, SKJpegEncoderDownsample.Downsample444, SKJpegEncoderAlphaOption.Ignore)));

    /// <summary>A PNG with its holes, without a loss.</summary>
    public static byte[] ToPng(Picture picture) =>
        Write(picture, SKAlphaType.Premul, pixmap => pixmap.Encode(SKPngEncoderOptions.Default));

    /// <summary>A PNG as small as can be, for a picture without holes.</summary>
    public static byte[] ToOpaquePng(Picture picture) =>
        Write(picture, SKAlphaType.Opaque, pixmap =>
            pixmap.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.AllFilters, zLibLevel: 9)));

    private static unsafe byte[] Write(Picture picture, SKAlphaType alpha, Func<SKPixmap, SKData?> encode)
    {
        fixed (byte* pixels = picture.Pixels)
        {
            using var pixmap = new SKPixmap(new SKImageInfo(picture.Width, picture.Height, SKColorType.Rgba8888, alpha), (nint)pixels);
            using var file = encode(pixmap)
                ?? throw new BookError($"A picture of {picture.Width} x {picture.Height} pixels can't be written");
            return file.ToArray();
        }
    }
}
