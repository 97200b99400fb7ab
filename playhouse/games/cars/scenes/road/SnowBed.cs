namespace Playhouse.Games.Cars;

/// <summary>Where tracks show on a snowy lane: in a furrow, and on a low bank before it, which hides the foot of each wheel.</summary>
internal static class SnowBed
{
    private const float Step = 0.25f;

    // The length of each piece of road is a multiple of it, so no seam cuts a lump.
    private const float Lump = 1.25f;

    // Above the wheels' line. The strips of the smallest wheels reach no further.
    private static readonly (float Top, float Bottom, float Lumps) _furrow = (0.46f, -0.14f, 0);
    private static readonly (float Top, float Bottom, float Lumps) _bank = (0.2f, -0.05f, 0.12f);

    /// <param name="depth">How deep the snow is at each x, from 0 to 1.</param>
    public static SceneObject Make(Curve heights, float length, Curve depth) => new("Snow",
        Area(SnowMask.Behind, heights, length, depth, _furrow),
        Area(SnowMask.Before, heights, length, depth, _bank));

    private static SceneObject Area(int mask, Curve heights, float length, Curve depth, (float Top, float Bottom, float Lumps) band)
    {
        var mesh = new Mesh();
        for (var x = 0f; x <= length; x += Step)
        {
            var lump = band.Lumps * MathF.Abs(MathF.Sin(x / Lump * MathF.PI)) * (1 + 0.6f * MathF.Sin(x * 0.9f));
            var (line, deep) = (heights.At(x), depth.At(x));
            var at = mesh.Add(new MeshVertex((x, line + (band.Top + lump) * deep)));
            mesh.Add(new MeshVertex((x, line + band.Bottom * deep)));
            if (x > 0)
                mesh.AddQuad(at - 2, at, at + 1, at - 1);
        }
        return new SceneObject("Mask", new MeshRenderer { Mesh = mesh, Material = SnowMask.MakeMaterial(mask), Masking = Masking.Mask });
    }
}
