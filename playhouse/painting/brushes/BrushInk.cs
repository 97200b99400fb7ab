/*
 * Paints in the given color, or in the brush's own when it is null; only full brightness uses
 * VectorBlend, and Over does the remaining pixels.
 */
namespace Playhouse.Painting;

/// <summary>One color, or the brush's own ones.</summary>
/// <param name="brightness">In fortieths.</param>
internal readonly struct BrushInk(Color32? color, int brightness = Blend.Unit) : IInk
{
    public int BlendVectors(Span<Color32> painting, ReadOnlySpan<Color32> brush) =>
        brightness == Blend.Unit ? VectorBlend.Lay(painting, brush, color) : 0;

    public Color32 Over(Color32 under, Color32 brush, int place)
    {
        var own = color ?? brush;
        return Blend.Mix(under, own.R * brightness, own.G * brightness, own.B * brightness, brush.A);
    }
}
