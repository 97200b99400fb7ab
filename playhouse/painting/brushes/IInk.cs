namespace Playhouse.Painting;

/// <summary>What a brush leaves behind. Inks are structs, for which the one loop over all pixels is compiled anew.</summary>
internal interface IInk
{
    /// <summary>Lays as many pixels of a row as it can at once, from the left on, and returns their number.</summary>
    int BlendVectors(Span<Color32> painting, ReadOnlySpan<Color32> brush);

    /// <param name="brush">The pixel of the brush that lies there.</param>
    /// <param name="place">Among all pixels of the painting.</param>
    Color32 Over(Color32 under, Color32 brush, int place);
}
