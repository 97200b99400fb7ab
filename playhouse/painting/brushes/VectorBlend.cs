using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;

namespace Playhouse.Painting;

/// <summary>Mixes colors as <see cref="Blend.Mix(Color32, Color32)"/> does, but four pixels at a time.</summary>
internal static class VectorBlend
{
    private const int Count = 4;

    /// <summary>2^24 / 250, rounded up: exact for two bytes whose shares are 250 together.</summary>
    private const uint OneCovering = 67109;

    /// <summary>Returns how many pixels it has done; of the last ones, up to three remain.</summary>
    /// <param name="color">Null for the brush's own colors.</param>
    // Left to the runtime, it was twice as slow in some starts: by its profile, or within its caller, which had no room for all of it.
    [MethodImpl(MethodImplOptions.AggressiveOptimization | MethodImplOptions.NoInlining)]
    public static int Lay(Span<Color32> painting, ReadOnlySpan<Color32> brush, Color32? color)
    {
        var pixels = MemoryMarshal.Cast<Color32, uint>(painting);
        var dabs = MemoryMarshal.Cast<Color32, uint>(brush);
        var plain = Vector128.Create(color is { } one ? (uint)(one.R | one.G << 8 | one.B << 16) : 0);
        var place = 0;
        for (; place <= pixels.Length - Count; place += Count)
        {
            var under = Vector128.Create<uint>(pixels[place..]);
            var dab = Vector128.Create(dabs[place..]);
            var alpha = Vector128.Min(dab >> 24, Vector128.Create((uint)Blend.Covering)) * 0x01010101;
            var mixed = Mix(under.AsByte(), (color == null ? dab : plain).AsByte(), alpha.AsByte()).AsUInt32();
            var isClear = Vector128.Equals(under >> 24, Vector128<uint>.Zero);
            Vector128.ConditionalSelect(isClear | Vector128.Create(0xff000000), under, mixed).CopyTo(pixels[place..]);
        }
        return place;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static Vector128<byte> Mix(Vector128<byte> under, Vector128<byte> paint, Vector128<byte> alpha) => Vector128.Narrow(
        Mix(Vector128.WidenLower(under), Vector128.WidenLower(paint), Vector128.WidenLower(alpha)),
        Mix(Vector128.WidenUpper(under), Vector128.WidenUpper(paint), Vector128.WidenUpper(alpha)));

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static Vector128<ushort> Mix(Vector128<ushort> under, Vector128<ushort> paint, Vector128<ushort> alpha)
    {
        var sum = under * (Vector128.Create((ushort)Blend.Covering) - alpha) + paint * alpha;
        return Vector128.Narrow(Vector128.WidenLower(sum) * OneCovering >> 24, Vector128.WidenUpper(sum) * OneCovering >> 24);
    }
}
