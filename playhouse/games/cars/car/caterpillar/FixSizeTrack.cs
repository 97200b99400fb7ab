namespace Playhouse.Games.Cars;

/// <summary>Fits a caterpillar's belt around wheels of any size, and lets it go along with them on their springs.</summary>
public sealed class FixSizeTrack : Component
{
    internal TrackAttributes[] trackAttributeses = [];

    /// <summary>The car has a wheel between front and rear.</summary>
    internal bool hasMiddleWheel;

    /// <summary>The belt follows only half of a wheel's change of size.</summary>
    internal bool shouldCutByTwo;

    /// <summary>Fills the belt from the rear wheel to the front one.</summary>
    internal LineRenderer? lineRendererOfBgPoints;

    /// <summary>How thick the belt is, which lies between the wheels and the road.</summary>
    internal float thickness;

    // What moves wheels may still be at it.
    private const float SettleSeconds = 1;

    private FixPositions[] _fixPositionses = [];
    private float? _backWheelDelta;
    private float? _frontWheelDelta;
    private float _startWidth;
    private float _endWidth;

    protected override void OnWake()
    {
        _fixPositionses = [.. trackAttributeses.Select(static group => group.wheel?.Get<FixPositions>()).OfType<FixPositions>()];
        if (lineRendererOfBgPoints is { } filling)
            _startWidth = _endWidth = filling.Width;
    }

    protected override void OnEnable() => SwitchOnFixPosition();

    /// <param name="delta">By which share the wheel there is larger than the first one: 0.2 is a fifth.</param>
    public void SetNewPointsPositionByWheelSize(WheelPosition position, float delta)
    {
        foreach (var fixer in _fixPositionses)
            fixer.Follow();
        foreach (var group in trackAttributeses)
        {
            if (group.position != position)
                continue;
            if (position == WheelPosition.Rear)
                _backWheelDelta = delta;
            else if (position == WheelPosition.Front)
                _frontWheelDelta = delta;
            Refit(group, delta);
        }
        foreach (var fixer in _fixPositionses)
            fixer.SetNewOffset();
    }

    public void SwitchOnFixPosition()
    {
        foreach (var fixer in _fixPositionses)
        {
            if (fixer.Enabled)
                continue;
            fixer.Enabled = true;
            fixer.SetNewOffset();
        }
    }

    /// <summary>Leaves the belt to others: after a moment, it stays as it is when a wheel moves.</summary>
    public void SwitchOffFixPosition() => Tweens.Call(SettleSeconds, () =>
    {
        foreach (var fixer in _fixPositionses)
            fixer.Enabled = fixer.canUpdate = false;
    }).InRealTime().BoundTo(this);

    private void Refit(TrackAttributes group, float delta)
    {
        var (position, points, pivot, wheel, isMiddle) = group;
        pivot.Position = wheel?.Position ?? Transform.LocalPosition;
        foreach (var point in points)
            point.SetParent(pivot);
        // The pivot keeps its size, so that the next change starts from the first wheel again.
        pivot.Scale = new Vector3(isMiddle ? pivot.Scale.X : 1 + delta, 1 + delta, 1);
        foreach (var point in points)
        {
            point.SetParent(Transform);
            point.Scale = Vector3.One;
        }
        if (isMiddle)
            return;
        FitFilling(position, delta);
        if (hasMiddleWheel || _backWheelDelta is not { } back || _frontWheelDelta is not { } front)
            return;
        foreach (var middle in trackAttributeses)
            if (middle.isMiddleWheel)
                Refit(middle, MathF.Max(back, front));
    }

    private void FitFilling(WheelPosition position, float delta)
    {
        if (lineRendererOfBgPoints is not { } filling)
            return;
        if (position == WheelPosition.Front || (position == WheelPosition.MiddleRear && !hasMiddleWheel))
            _endWidth = filling.Width + delta;
        else if (position == WheelPosition.Rear || (position == WheelPosition.MiddleFront && !hasMiddleWheel))
            _startWidth = filling.Width + delta;
        filling.Widths = Curve.Line((0, _startWidth / filling.Width), (1, _endWidth / filling.Width));
    }
}
