namespace Playhouse.Shell;

/// <summary>Places a rectangle by the shape of the screen. For a shape that isn't listed it stays where it is.</summary>
public sealed class AspectDependentRectTransformPosition : Component
{
    internal LayoutRect _targetRectTransform = null!;
    internal AspectRatioVector[] _ratioSizes = [];

    protected override void OnWake()
    {
        var shape = new ScreenResolution().ScreenResolutionType;
        if (Array.Find(_ratioSizes, entry => entry.ResolutionType == shape) is { } place)
            _targetRectTransform.AnchoredPosition = place.Value;
    }
}
