/*
 * Takes color and alpha from the pattern, which is indexed by places in the painting.
 */
namespace Playhouse.Painting;

/// <summary>The pattern itself.</summary>
internal readonly struct PatternInk(Color32[] pattern) : IInk
{
    public int BlendVectors(Span<Color32> painting, ReadOnlySpan<Color32> brush) => 0;

    public Color32 Over(Color32 under, Color32 brush, int place) => Blend.Mix(under, pattern[place]);
}
