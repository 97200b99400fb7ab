namespace Stage.Tests;

/// <summary>Picks objects by rectangles on the picture; later ones lie above earlier ones.</summary>
internal sealed class AreaPicker : IPicker
{
    private readonly List<(SceneObject Object, Rect Area, Camera Camera)> _areas = [];

    public void Add(SceneObject sceneObject, Rect area) =>
        _areas.Add((sceneObject, area, new Camera { Depth = _areas.Count }));

    public void Pick(Vector2 screen, List<PointerHit> hits)
    {
        foreach (var (sceneObject, area, camera) in _areas)
            if (sceneObject.ActiveInTree && area.Contains(screen))
                hits.Add(new PointerHit(sceneObject, camera, new(screen.X, screen.Y), Blocks: true));
    }
}
