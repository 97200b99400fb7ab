namespace Stage;

/// <summary>Cuts off what is drawn on and below its object outside of an upright rectangle. Areas nest.</summary>
public abstract class ClipArea : Component
{
    private Nearest<ClipArea> _above;

    /// <summary>The rectangle in the world; its depth doesn't matter.</summary>
    public abstract Bounds WorldBounds { get; }

    /// <summary>In the picture's pixels, as the camera sees it that draws now.</summary>
    internal Rect Seen { get; set; }

    /// <summary>False where it, or an area around it, cuts off what a pointer would hit.</summary>
    internal bool Shows(Ray ray) => (!IsRunning || IsSeen(ray)) && _above.From(SceneObject.Parent)?.Shows(ray) != false;

    // Those below look for it anew.
    internal override void OnAdded() => SceneObject.Host.TreeVersion++;

    internal override void Enter() => SceneObject.Host.Painter.Sorting.Clips.Add(this);

    internal override void Leave() => SceneObject.Host.Painter.Sorting.Clips.Remove(this);

    private bool IsSeen(Ray ray)
    {
        var bounds = WorldBounds;
        return Rect.Between(bounds.Min, bounds.Max).Contains(ray.AtDepth(bounds.Center.Z));
    }
}
