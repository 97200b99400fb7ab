namespace Stage;

/// <summary>How triangles use the layer of the picture that holds masks.</summary>
/// <param name="Number">
/// Of the mask; 0 when they have nothing to do with masks. For each camera they begin at 1 and rise; after the last there is, they begin
/// again.
/// </param>
/// <param name="Writes">They are the mask, instead of being seen inside of it.</param>
internal readonly record struct Stencil(byte Number, bool Writes);
