/*
 * Paints in its one color with the pattern's alpha at that place, ignoring the brush pixel's own
 * color and alpha.
 */
namespace Playhouse.Painting;

/// <summary>One color, as dense as the pattern.</summary>
internal readonly struct RailInk(Color32 color, Color32[] pattern) : IInk
{
    public int BlendVectors(Span<Color32> painting, ReadOnlySpan<Color32> brush) => 0;

    public Color32 Over(Color32 under, Color32 brush, int place) =>
        Blend.Mix(under, new Color32(color.R, color.G, color.B, pattern[place].A));
}
