namespace Playhouse.Gameplay;

/// <summary>
/// Turns a wheel by a finger's way to the left and right. The object at its top is the current one; later ids stand to the left.
/// </summary>
public class RoundScrollBehaviour : InertialScrollBehaviour
{
    protected float _startPressPositionValue;
    protected float _pressPositionValue;

    private float _contentBeginDragRotateValue;

    protected override int Forward => 1;

    protected override float FingerWay => _startPressPositionValue - _pressPositionValue;

    /// <summary>The root's angle, counted so that it runs from one border to the other without a leap.</summary>
    protected override float ContentPlace
    {
        get
        {
            var middle = -(_minBorder + _maxBorder) / 2;
            return middle + Calc.AngleBetween(middle, _rootTransform.Angles.Z);
        }
    }

    public override void OnBeginScroll(Vector2 pressPosition)
    {
        _startPressPositionValue = _pressPositionValue = pressPosition.X;
        base.OnBeginScroll(pressPosition);
    }

    public override void OnContinueScroll(Vector2 pressPosition)
    {
        _pressPositionValue = pressPosition.X;
        MoveContent(_contentBeginDragRotateValue + FingerWay * _scrollConfiguration.ClampDragValue);
        OnUpdateContentPosition();
    }

    /// <summary>Brings an object to the top, the shorter way.</summary>
    public override void ScrollContentToTargetById(int id, float duration, Ease ease, Action? complete)
    {
        var child = _childObjects[id];
        var target = (_rootTransform.Angles - child.Angles).WithZ(PlaceOf(_rootTransform) - PlaceOf(child));
        ScrollContentToTarget(target, duration, ease, complete);
    }

    /// <summary>
    /// Turns the root to an angle, all the way from where it stands in -180 to 180: from 0, an end of 270 is three quarters of a turn.
    /// </summary>
    public virtual void ScrollContentToTarget(float target, float duration, Ease ease, Action? complete) =>
        ScrollContentToTarget(new Vector3(0, 0, target), duration, ease, complete);

    public override void ScrollContentToTarget(Vector3 target, float duration, Ease ease, Action? complete)
    {
        var start = _rootTransform.Angles.WithZ(PlaceOf(_rootTransform));
        var end = new Vector3(Calc.LerpAngle(start.X, target.X, 1), Calc.LerpAngle(start.Y, target.Y, 1), target.Z);
        Follow(Tweens.To(_rootTransform, _ => start, static (root, angles) => root.Angles = angles, end, duration).Ease(ease), complete);
    }

    protected override void SetObjectStartPosition(Transform scrollObject, int multiplier) =>
        scrollObject.Angles = (0, 0, _scrollConfiguration.DistanceObjectsValue * multiplier);

    protected override void CreateBorder()
    {
        _minBorder = _scrollDirection.GetObjectRotation(static (a, b) => a < b, _childObjects) - PlaceOf(_rootTransform);
        _maxBorder = _scrollDirection.GetObjectRotation(static (a, b) => a > b, _childObjects) - PlaceOf(_rootTransform);
    }

    protected override ScrollInfiniteModifier MakeInfiniteModifier() => new RoundScrollInfiniteModifier();

    protected override ScrollSnappingModifier MakeSnappingModifier() => new RoundScrollSnappingModifier();

    protected override float PlaceOf(Transform scrollObject) => _scrollDirection.GetAngle(scrollObject);

    protected override bool IsNearer(float distance, float nearestSoFar) => distance <= nearestSoFar;

    protected override void RememberContent() => _contentBeginDragRotateValue = ContentPlace;

    protected override void AddScrollSpeed(float speed) => MoveContent(ContentPlace + speed);

    private void MoveContent(float angle) => SetContentRotation(_rootTransform.Angles.WithZ(angle));

    private void SetContentRotation(Vector3 angles) =>
        _rootTransform.Angles = HasInfiniteModifier() ? angles : angles.WithZ(Calc.Clamp(angles.Z, -_maxBorder, -_minBorder));
}
