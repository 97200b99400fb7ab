namespace Playhouse.Painting;

/// <summary>One color with the pattern's light and shade.</summary>
internal readonly struct SandInk(Color32 color, Color32[] pattern) : IInk
{
    /// <summary>The value of the pattern's red channel at which the color stays as it is.</summary>
    private const int Neutral = 200;

    public int BlendVectors(Span<Color32> painting, ReadOnlySpan<Color32> brush) => 0;

    public Color32 Over(Color32 under, Color32 brush, int place)
    {
        var grain = pattern[place];
        return Blend.Mix(under, new Color32(Shade(color.R, grain.R), Shade(color.G, grain.R), Shade(color.B, grain.R), grain.A));
    }

    private static byte Shade(byte channel, byte light) => (byte)Math.Min(channel * light / Neutral, 255);
}
