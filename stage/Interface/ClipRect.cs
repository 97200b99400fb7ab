namespace Stage;

/// <summary>Cuts off what lies on and below this rectangle, sprites too, outside of it. It cuts upright: turned, it shows a little more.</summary>
public sealed class ClipRect : ClipArea
{
    public override Bounds WorldBounds => SceneObject.Rect.WorldBounds;

    internal override void OnAdded()
    {
        _ = SceneObject.Rect;
        base.OnAdded();
    }
}
