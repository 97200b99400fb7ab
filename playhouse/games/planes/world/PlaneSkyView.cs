using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

/// <summary>Colors the sky by the height of the plane, from the day over the land to the night among the stars.</summary>
public sealed class PlaneSkyView : Component
{
    internal Renderer? mSkyImage;

    // From the ground to the plane's ceiling.
    internal Gradient mTopGradient = new();
    internal Gradient mBottomGradient = new();

    private PlaneBehaviour? _plane;
    private float _maxY;
    private float _aRatioY;
    private Color startColor1;
    private Color startColor2;

    protected override void OnStart()
    {
        _plane = PlaneData.instance?.currentPlaneBehaviour;
        _maxY = _plane?._maxY ?? 0;
        if (mSkyImage?.Material is { } sky)
            (startColor1, startColor2) = SkyView.ColorsOf(sky);
    }

    protected override void OnLateFrame()
    {
        if (_plane.Alive() is not { } plane || mSkyImage?.Material is not { } sky)
            return;
        _aRatioY = MathF.Max(0, plane.Transform.Position.Y / _maxY);
        SkyView.SetColors(sky, mTopGradient.At(_aRatioY), mBottomGradient.At(_aRatioY));
    }

    protected override void OnDestroy() => ResetColor();

    /// <summary>Gives the sky the colors that it had before the flight.</summary>
    public void ResetColor()
    {
        if (mSkyImage?.Material is { } sky)
            SkyView.SetColors(sky, top: startColor2, bottom: startColor1);
    }
}
