namespace Playhouse.Gameplay;

public sealed class ImageShapeBounds : ShapeBounds
{
    /// <summary>The image to measure; by default that of its own object.</summary>
    internal Image? _image;

    protected override Bounds Measure() => (_image ?? Get<Image>()!).SceneObject.Rect.WorldBounds;
}
