namespace Stage;

/// <summary>
/// Cuts off what lies on and below this rectangle, sprites too, outside of it. It cuts upright: turned in the picture, it shows
/// a little more. Rectangles nest.
/// </summary>
public sealed class ClipRect : Component
{
    private NearestAncestor<ClipRect> _above;

    /// <summary>In the picture's pixels, as the camera sees it that draws now.</summary>
    internal Rect Seen { get; private set; }

    /// <param name="outer">The one around it, which has looked before.</param>
    internal void LookThrough(in CameraProjection view, ClipRect? outer)
    {
        var own = view.PlaceOf(Transform.World, SceneObject.Rect.Shape);
        Seen = outer == null ? own : own.Intersect(outer.Seen);
    }

    /// <summary>False where it, or one around it, cuts off what a pointer would hit.</summary>
    internal bool Shows(Ray ray) => (!IsRunning || IsSeen(ray)) && _above.From(SceneObject.Parent)?.Shows(ray) != false;

    internal override void OnAdded()
    {
        _ = SceneObject.Rect;
        // Those below look for it anew.
        SceneObject.Host.TreeVersion++;
    }

    internal override void Enter() => SceneObject.Host.Painter.Sorting.Clips.Add(this);

    internal override void Leave() => SceneObject.Host.Painter.Sorting.Clips.Remove(this);

    private bool IsSeen(Ray ray) => Transform.World.Meet(ray, out var point) && SceneObject.Rect.Shape.Contains(point);
}
