namespace Playhouse.Core;

/// <summary>A long strip, such as a map that scrolls, held at the left edge: the narrower the screen, the longer it is.</summary>
public sealed class ResolutionRelatedRect : Component
{
    internal float _minWidth = 8900;
    internal float _widthOffset = 800;

    // 21:9, where the strip has its least width.
    private const float WidestAspect = 2.3333333f;

    // Cameras are known only when everything is awake.
    protected override void OnStart()
    {
        var rect = SceneObject.Rect;
        rect.LowerAnchor = rect.UpperAnchor = rect.Pivot = Alignment.Left.Share();
        rect.AnchoredPosition = Vector2.Zero;
        rect.ExtraSize = ((WidestAspect - Camera.Main!.Aspect) * _widthOffset + _minWidth, 0);
    }
}
