namespace Playhouse.Core;

/// <summary>Stands higher or lower on a 4:3 screen than on others.</summary>
public sealed class YValueController : Component
{
    internal float _regularScreenYValue;
    internal float _wideScreenYValue;

    protected override void OnStart() => Transform.Position = (Transform.Position.X, GetYValue());

    private float GetYValue() =>
        GameUtils.GetAspectRatio() == GameUtils.GameAspectRatio.FourToThree ? _wideScreenYValue : _regularScreenYValue;
}
