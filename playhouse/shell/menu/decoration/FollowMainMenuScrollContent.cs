namespace Playhouse.Shell;

/// <summary>Turns a wheel of scenery along with the menu's wheel, but by less, so that it seems further away.</summary>
public sealed class FollowMainMenuScrollContent : Component
{
    internal Transform _followContent = null!;
    internal Transform _currentContent = null!;

    /// <summary>Shown only while they lean by less than <see cref="_tresholdAngle"/>.</summary>
    internal List<Transform> _followObjects = [];

    internal float _tresholdAngle = 90;

    /// <summary>The share of each turn that it goes along.</summary>
    internal float smoother = 0.2f;

    private float _lastAngle;

    protected override void OnStart()
    {
        // A wheel that opens turned hasn't moved: the scenery would jump with the first drag.
        _lastAngle = _followContent.Angles.Z;
        ShowUpright();
    }

    public void OnUpdateContentPosition()
    {
        var angle = _followContent.Angles.Z;
        _currentContent.Angle += smoother * Calc.AngleBetween(_lastAngle, angle);
        _lastAngle = angle;
        ShowUpright();
    }

    private void ShowUpright()
    {
        foreach (var thing in _followObjects)
            thing.SceneObject.Active = MathF.Abs(Calc.AngleBetween(0, thing.Angles.Z)) < _tresholdAngle;
    }
}
