namespace Stage;

/// <summary>Cuts off what is drawn on and below its object outside of an upright rectangle. Areas nest.</summary>
public abstract class ClipArea : Component
{
    /// <summary>The rectangle in the world; its depth doesn't matter.</summary>
    public abstract Bounds WorldBounds { get; }

    /// <summary>In the picture's pixels, as the camera sees it that draws now.</summary>
    internal Rect Seen { get; set; }

    internal override void Enter() => SceneObject.Host.Painter.Sorting.Clips.Add(this);

    internal override void Leave() => SceneObject.Host.Painter.Sorting.Clips.Remove(this);
}
