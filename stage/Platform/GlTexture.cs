namespace Stage;

/// <summary>A texture that a program reads.</summary>
/// <param name="Place">Where the program wants the unit that it is bound to.</param>
/// <param name="Property">Its place in the properties of the shader.</param>
internal readonly record struct GlTexture(int Place, int Property, bool IsMain)
{
    /// <summary>What the renderer shows goes before what the material names.</summary>
    public Texture? In(in DrawCall call) => IsMain && call.Texture != null ? call.Texture : call.Material[Property].Texture;
}
