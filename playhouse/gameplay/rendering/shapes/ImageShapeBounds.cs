namespace Playhouse.Gameplay;

public sealed class ImageShapeBounds : ShapeBounds
{
    /// <summary>That of its own object when none is set.</summary>
    internal Image? _image;

    protected override Bounds Measure() => (_image ?? Get<Image>()!).SceneObject.Rect.WorldBounds;
}
