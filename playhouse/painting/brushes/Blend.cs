using System.Runtime.CompilerServices;

namespace Playhouse.Painting;

/// <summary>Lays colors over those of a painting, whose alpha stays: it tells where there is something to paint on.</summary>
internal static class Blend
{
    /// <summary>Full brightness, in fortieths: scattered shapes are darker by whole numbers of these.</summary>
    public const int Unit = 40;

    /// <summary>From this alpha on, paint covers wholly.</summary>
    public const int Covering = 250;

    public static Color32 Mix(Color32 under, Color32 paint) => Mix(under, paint.R * Unit, paint.G * Unit, paint.B * Unit, paint.A);

    /// <summary>The paint's channels count in fortieths.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static Color32 Mix(Color32 under, int red, int green, int blue, int alpha)
    {
        alpha = Math.Min(alpha, Covering);
        return new Color32(Mix(under.R, red, alpha), Mix(under.G, green, alpha), Mix(under.B, blue, alpha), under.A);
    }

    /// <summary>Stamps a brush whose lower left corner comes to lie at (left, bottom), on what is not clear.</summary>
    public static void Stamp<TInk>(this Bitmap painting, PixelsData brush, int left, int bottom, TInk ink) where TInk : struct, IInk
    {
        int first = Math.Max(0, -left), end = Math.Min(brush.Width, painting.Width - left);
        if (first >= end)
            return;
        for (var y = Math.Max(0, -bottom); y < Math.Min(brush.Height, painting.Height - bottom); y++)
        {
            var row = brush.Row(y)[first..end];
            var pixels = painting.Edit(left + first, bottom + y, row.Length);
            var place = (bottom + y) * painting.Width + left + first;
            for (var x = ink.BlendVectors(pixels, row); x < pixels.Length; x++)
                if (row[x].A != 0 && pixels[x].A != 0)
                    pixels[x] = ink.Over(pixels[x], row[x], place + x);
        }
    }

    private static byte Mix(byte under, int paint, int alpha) =>
        (byte)((uint)(under * Unit * (Covering - alpha) + paint * alpha) / (Unit * Covering));
}
