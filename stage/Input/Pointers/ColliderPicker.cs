namespace Stage;

/// <summary>Finds colliders under a pointer: through each camera that sees their layer, and on canvases over everything.</summary>
internal sealed class ColliderPicker(Host host) : IPicker
{
    public void Pick(Vector2 screen, List<PointerHit> hits)
    {
        foreach (var camera in host.Painter.Cameras.SeenAt(screen))
            if (camera.ShowsAt(screen))
                Pick(camera, camera.RayThrough(screen), camera.Layers, hits);
        Pick(null, Screen.RayThrough(screen), ObjectLayers.Everything, hits);
    }

    private void Pick(Camera? camera, Ray ray, int layers, List<PointerHit> hits)
    {
        foreach (var collider in host.Colliders.All)
        {
            if (!collider.TakesPointers || !ColliderWorld.Counts(collider, layers, isOverlay: camera == null)
                || (collider.OnlyCamera is { } own && own != camera))
                continue;
            var point = ray.AtDepth(collider.Transform.Position.Z);
            if (collider.Contains(point) && camera?.IsBefore(point) != false && collider.Clip?.Shows(ray) != false)
                hits.Add(new PointerHit(collider.SceneObject, camera, point, Blocks(collider.SceneObject, point)) { Collider = collider });
        }
    }

    private static bool Blocks(SceneObject thing, Vector3 point) =>
        PointerDispatcher.FindHandler<IPointerHandler>(thing) != null && thing.Get<IPointerFilter>()?.LetsThrough(point) != true;
}
