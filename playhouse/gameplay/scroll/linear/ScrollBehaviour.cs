namespace Playhouse.Gameplay;

/// <summary>Moves a row along its axis. Unless it is endless, it stops when its first or last object is in the center.</summary>
public class ScrollBehaviour : InertialScrollBehaviour
{
    private ScrollResizingModifier? _scrollResizingModifier;
    private Vector2 _contentBeginDragPosition;
    private Vector2 _startPressPosition;
    private Vector2 _pressPosition;

    protected override float ContentPlace => PlaceOf(_rootTransform);

    protected override int Forward => Axis == ScrollType.Horizontal ? -1 : 1;

    protected override float FingerWay => Along(_pressPosition - _startPressPosition);

    private ScrollType Axis => _scrollConfiguration.ScrollType;

    public override void OnBeginScroll(Vector2 pressPosition)
    {
        HasResizeModifier();
        _startPressPosition = _pressPosition = pressPosition;
        base.OnBeginScroll(pressPosition);
    }

    public override void OnContinueScroll(Vector2 pressPosition)
    {
        _pressPosition = pressPosition;
        MoveContent(Along(_contentBeginDragPosition) + FingerWay * _scrollConfiguration.ClampDragValue);
        OnUpdateContentPosition();
    }

    public override void ScrollContentToTargetById(int id, float duration, Ease ease, Action? complete) =>
        ScrollContentToTarget(_rootTransform.Position - _childObjects[id].Position, duration, ease, complete);

    public override void ScrollContentToTarget(Vector3 target, float duration, Ease ease, Action? complete) =>
        Follow(_rootTransform.MoveTo(target, duration).Ease(ease), complete);

    protected override void SetObjectStartPosition(Transform scrollObject, int multiplier) =>
        scrollObject.Position = Axis == ScrollType.Rounded ? Vector3.Zero
            : At(Vector3.Zero, _scrollConfiguration.DistanceObjectsValue * multiplier);

    protected override void SetInitialScale(int id, float value) => _childObjects[id].Scale = Vector3.One * value;

    protected override void CreateBorder()
    {
        _minBorder = _scrollDirection.GetObjectPosition(static (a, b) => a < b, _childObjects, Axis) - PlaceOf(_rootTransform);
        _maxBorder = _scrollDirection.GetObjectPosition(static (a, b) => a > b, _childObjects, Axis) - PlaceOf(_rootTransform);
    }

    protected override bool HasResizeModifier()
    {
        if (base.HasResizeModifier())
            ConfigureResizingScroll();
        else
            DestroyModifier(ref _scrollResizingModifier, ShowAllAtFullSize);
        return base.HasResizeModifier();
    }

    protected override void ConfigureResizingScroll()
    {
        if (_scrollResizingModifier != null || !_scrollConfiguration.isScrollShouldResizing)
            return;
        _scrollResizingModifier = new ScrollResizingModifier();
        _scrollResizingModifier.SetObjectSize(_scrollConfiguration.ObjectMinSizeValue, _scrollConfiguration.ObjectMaxSizeValue);
        SetScrollBehaviour(_scrollResizingModifier);
    }

    protected override ScrollInfiniteModifier MakeInfiniteModifier() => new();

    protected override ScrollSnappingModifier MakeSnappingModifier() => new();

    protected override float PlaceOf(Transform scrollObject) => Along(scrollObject.Position);

    protected override bool IsNearer(float distance, float nearestSoFar) => distance < nearestSoFar;

    protected override void RememberContent() => _contentBeginDragPosition = _rootTransform.Position;

    protected override void AddScrollSpeed(float speed) => MoveContent(ContentPlace + speed);

    protected virtual Vector2 ClampPosition(Vector2 position) => At(position, Calc.Clamp(Along(position), -_maxBorder, -_minBorder));

    private void MoveContent(float place) => SetContentPosition(At(_rootTransform.Position, place));

    private void SetContentPosition(Vector2 position) =>
        _rootTransform.Position = HasInfiniteModifier() ? position : ClampPosition(position);

    private void ShowAllAtFullSize()
    {
        for (var id = 0; id < _childObjects.Length; id++)
            SetInitialScale(id, _scrollConfiguration.ObjectMaxSizeValue);
    }

    private float Along(Vector3 position) => _scrollDirection.GetCurrentVector(position, Axis);

    private Vector3 At(Vector3 position, float place) => _scrollDirection.WithCurrentVector(position, Axis, place);
}
