namespace Playhouse.Games.Cars;

/// <summary>Numbers by which the strips of a track find the parts of the snow in which they show.</summary>
internal static class SnowMask
{
    public const int Behind = 1;
    public const int Before = 2;

    private const string Number = "_StencilMask";

    /// <summary>A material for a strip, or for the mask in which it shows.</summary>
    public static Material MakeMaterial(int mask)
    {
        var material = Material.From("Custom/StencilGeometry")!;
        Set(material, mask);
        return material;
    }

    public static void Set(Material material, int mask) => material.SetNumber(Number, mask);
}
