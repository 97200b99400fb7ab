namespace Playhouse.Games.Cars;

/// <summary>Where the tracks of wheels show on a snowy lane: a furrow, and before it a low bank which hides the foot of each tyre.</summary>
internal static class SnowBed
{
    /// <summary>The number by which a strip of track finds its masks.</summary>
    public const string Mask = "_StencilMask";

    private const float Step = 0.25f;

    // Divides the length of each piece of road, so that no lump is cut at a seam.
    private const float Lump = 1.25f;

    // Heights above the wheels' line.
    private static readonly (float Top, float Bottom, float Lumps) _furrow = (0.46f, -0.14f, 0);
    private static readonly (float Top, float Bottom, float Lumps) _bank = (0.2f, -0.05f, 0.12f);

    public static SceneObject Make(Curve heights, float length, Curve depth) => new("Snow",
        Area(SleighTrackSegment.BackMask, heights, length, depth, _furrow),
        Area(CarWheelSleighActivator.FrontMask, heights, length, depth, _bank));

    private static SceneObject Area(int number, Curve heights, float length, Curve depth, (float Top, float Bottom, float Lumps) band)
    {
        var mesh = new Mesh();
        var sections = (int)(length / Step);
        for (var i = 0; i <= sections; i++)
        {
            var x = i * Step;
            var lump = band.Lumps * MathF.Abs(MathF.Sin(x / Lump * MathF.PI)) * (1 + 0.6f * MathF.Sin(x * 0.9f));
            var at = mesh.Add(new MeshVertex((x, heights.At(x) + (band.Top + lump) * depth.At(x))));
            mesh.Add(new MeshVertex((x, heights.At(x) + band.Bottom * depth.At(x))));
            if (i > 0)
                mesh.AddQuad(at - 2, at, at + 1, at - 1);
        }
        var material = Material.From(CarWheelSleighActivator.ShaderName)!;
        material.SetNumber(Mask, number);
        return new SceneObject("Mask", new MeshRenderer { Mesh = mesh, Material = material, Masking = Masking.Mask });
    }
}
