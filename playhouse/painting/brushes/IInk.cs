namespace Playhouse.Painting;

/// <summary>What a brush leaves behind. Inks are structs, for which the one loop over all pixels is compiled anew.</summary>
internal interface IInk
{
    /// <param name="brush">The pixel of the brush that lies there.</param>
    /// <param name="place">Among all pixels of the painting.</param>
    Color32 Over(Color32 under, Color32 brush, int place);
}
