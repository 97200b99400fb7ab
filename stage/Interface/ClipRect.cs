namespace Stage;

/// <summary>Cuts off what lies on and below this rectangle, sprites too, outside of it. It cuts upright: turned, it shows a little more.</summary>
public sealed class ClipRect : ClipArea
{
    private Nearest<ClipRect> _above;

    public override Bounds WorldBounds => SceneObject.Rect.WorldBounds;

    /// <summary>False where it cuts off what a pointer would hit.</summary>
    internal bool Shows(Ray ray)
    {
        var rect = SceneObject.Rect;
        return (!IsRunning || (rect.World.Meet(ray, out var point) && rect.Shape.Contains(point)))
            && _above.From(SceneObject.Parent)?.Shows(ray) != false;
    }

    internal override void OnAdded()
    {
        _ = SceneObject.Rect;
        // Those below look for it anew.
        SceneObject.Host.TreeVersion++;
    }
}
