namespace Playhouse.Games.Planes;

/// <summary>Lets things grow pale with their distance. Neighbors in depth share a material, so that they are drawn together.</summary>
internal sealed class DistanceFog(Color haze)
{
    private static readonly (float Depth, float Haze)[] _steps = [(36, 0.42f), (27, 0.32f), (19, 0.22f), (14, 0.12f)];

    private readonly Material?[] _materials = new Material?[_steps.Length];

    public void Cover(SceneObject scenery, float depth)
    {
        var step = Array.FindIndex(_steps, step => depth >= step.Depth);
        if (step < 0)
            return;
        var material = _materials[step] ??= Make(haze.WithAlpha(_steps[step].Haze));
        foreach (var renderer in scenery.GetAllBelow<Renderer>(Search.All))
            renderer.Material = material;
    }

    private static Material Make(Color color)
    {
        var material = new Material(Shaders.Haze);
        material.SetColor("_Color", color);
        return material;
    }
}
