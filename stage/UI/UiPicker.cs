namespace Stage;

/// <summary>Finds the interface elements under a pointer, on every kind of canvas and in the world.</summary>
internal sealed class UiPicker(Host host) : IPicker
{
    public void Pick(Vector2 screen, List<PointerHit> hits)
    {
        foreach (var element in host.Ui.Elements)
        {
            if (!element.IsOpenToPointers)
                continue;
            var canvas = element.Canvas?.Root;
            if (canvas is { IsOverlay: true })
            {
                Pick(element, null, Screen.RayThrough(screen), hits);
                continue;
            }
            foreach (var camera in host.Painter.Cameras.SeenAt(screen))
                if ((canvas?.OnlyCamera ?? camera) == camera && element.SceneObject.IsOnAny(camera.Layers) && camera.ShowsAt(screen))
                    Pick(element, camera, camera.RayThrough(screen), hits);
        }
    }

    private static void Pick(UiElement element, Camera? camera, Ray ray, List<PointerHit> hits)
    {
        var space = element.PixelSpace;
        if (!space.Meet(ray, out var point) || !element.Covers(point) || element.Clip?.Shows(ray) == false)
            return;
        var place = space.Point(point.X, point.Y);
        if (camera?.IsBefore(place) != false)
            hits.Add(new PointerHit(element.SceneObject, camera, place, Blocks: true));
    }
}
