namespace Playhouse.Games.Cars;

/// <summary>Numbers by which the strips of a track find the parts of the snow in which they show.</summary>
internal static class SnowMask
{
    public const int Behind = 1;
    public const int Before = 2;

    private static readonly Shader _shader = new(
        "Custom/StencilGeometry", "vec4 shade() { return picture() * tint; }", ShaderProperty.MainTexture, ShaderProperty.StencilMask);

    /// <summary>A material for a strip, or for the mask in which it shows.</summary>
    public static Material MakeMaterial(int mask)
    {
        var material = new Material(_shader);
        Set(material, mask);
        return material;
    }

    public static void Set(Material material, int mask) => material.SetNumber(ShaderProperty.StencilMask.Name, mask);
}
