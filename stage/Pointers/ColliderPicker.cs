namespace Stage;

/// <summary>Finds colliders under a pointer: through each camera that sees their layer, and on canvases over everything.</summary>
internal sealed class ColliderPicker(Host host) : IPicker
{
    public void Pick(Vector2 screen, List<PointerHit> hits)
    {
        foreach (var camera in host.Painter.Cameras.InOrder)
            if (camera.Area.Contains(screen))
                Pick(camera, screen, hits);
        foreach (var collider in host.Colliders.All)
            if (ColliderWorld.Counts(collider, ObjectLayers.Everything, isOverlay: true))
                Pick(collider, null, new Vector3(screen.X, screen.Y), hits);
    }

    private void Pick(Camera camera, Vector2 screen, List<PointerHit> hits)
    {
        // What lies under a pixel is a straight line through the world: two of its points give all.
        var near = camera.ToWorld(screen, 0);
        var way = camera.ToWorld(screen, 1) - near;
        foreach (var collider in host.Colliders.All)
            if (ColliderWorld.Counts(collider, camera.Layers))
                Pick(collider, camera, near + way * collider.Transform.Position.Z, hits);
    }

    private static void Pick(Collider collider, Camera? camera, Vector3 point, List<PointerHit> hits)
    {
        if (collider.Contains(point) && !IsClipped(collider.SceneObject, point))
            hits.Add(new PointerHit(collider.SceneObject, camera, point, HearsPointers(collider.SceneObject)));
    }

    private static bool IsClipped(SceneObject at, Vector2 point)
    {
        for (var above = at; above != null; above = above.Parent)
            if (above.Get<ClipArea>() is { Enabled: true, WorldBounds: var area } && !Rect.Between(area.Min, area.Max).Contains(point))
                return true;
        return false;
    }

    private static bool HearsPointers(SceneObject at) => PointerDispatcher.FindHandler<IPointerHandler>(at) != null;
}
