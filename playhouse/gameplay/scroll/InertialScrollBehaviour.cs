namespace Playhouse.Gameplay;

/// <summary>
/// What rows and wheels do alike: a finger takes hold, throws, and the content slows down and snaps. Modifiers come and go
/// with the configuration's flags, whenever these are asked for.
/// </summary>
public abstract class InertialScrollBehaviour : BaseScrollBehaviour, IPauseScrollBehaviour
{
    private const float WheelSeconds = 0.55f;

    private Tween? _wheelMove;
    private float _wheelWayLeft;

    /// <summary>Where the root stands along the axis, or its angle, as the borders count it.</summary>
    protected abstract float ContentPlace { get; }

    /// <summary>1 or -1: the way of the content that brings what is to the right, or below, to the center.</summary>
    protected abstract int Forward { get; }

    /// <summary>How far the finger went since it took hold, counted the way that it takes the content.</summary>
    protected abstract float FingerWay { get; }

    /// <summary>The finger's mean way in a steady frame, times the configured factor, held to the highest speed.</summary>
    protected float ReleaseSpeed
    {
        get
        {
            var (seconds, most) = (_endDragTime - _startDragTime, _scrollConfiguration.InertiaRestriction);
            if (seconds <= 0)
                return 0;
            return Calc.Clamp(FingerWay / seconds * HostClock.SteadyFrame * _scrollConfiguration.ClampSpeedValue, -most, most);
        }
    }

    public override void OnBeginScroll(Vector2 pressPosition)
    {
        HasInfiniteModifier();
        StopMoving();
        RememberContent();
        // The finger has come here since the last frame.
        _startDragTime = Clock.Time - Clock.FrameTime;
        TellViewsOfStart();
        HasSnapModifier();
    }

    public override void OnWheelScroll(int notches)
    {
        if (_childObjects.Length == 0)
            return;
        // Quick notches add up: each counts from where the one before leads.
        var ahead = _wheelMove is { IsRunning: true } ? _wheelWayLeft : -PlaceOf(_childObjects[NearestId()]);
        var way = ahead + notches * Forward * _scrollConfiguration.DistanceObjectsValue;
        if (!HasInfiniteModifier())
            way = Calc.Clamp(ContentPlace + way, -_maxBorder, -_minBorder) - ContentPlace;
        _wheelWayLeft = way;
        // Any quicker at its start, and three notches at once make large things flash.
        _wheelMove = Tweens.To(_rootTransform, _ => way, (_, left) => MoveUntilLeft(left), 0f, WheelSeconds).Ease(Ease.OutQuad);
        Follow(_wheelMove, null);
    }

    public virtual void OnPauseScroll(bool isPause)
    {
        // The window may lose its focus before an owner has handed over the content.
        if (_rootTransform == null)
            return;
        _moveTween?.Kill();
        RememberContent();
        if (!isPause)
            CompleteMove();
    }

    /// <summary>How far an object is from the center, with a sign for its side.</summary>
    protected abstract float PlaceOf(Transform scrollObject);

    /// <summary>Of two objects, whether the later one has the better claim to be the current one.</summary>
    protected abstract bool IsNearer(float distance, float nearestSoFar);

    /// <summary>Notes where the content stands: a drag counts from there.</summary>
    protected abstract void RememberContent();

    /// <summary>Moves the content on by this much, as far as the borders allow.</summary>
    protected abstract void AddScrollSpeed(float speed);

    protected abstract ScrollInfiniteModifier MakeInfiniteModifier();

    protected abstract ScrollSnappingModifier MakeSnappingModifier();

    protected override bool HasInfiniteModifier()
    {
        if (base.HasInfiniteModifier())
            ConfigureInfiniteScroll();
        else if (_scrollInfiniteModifier != null)
            DestroyModifier(ref _scrollInfiniteModifier, CreateBorder);
        return base.HasInfiniteModifier();
    }

    protected override bool HasSnapModifier()
    {
        if (base.HasSnapModifier())
            ConfigureSnappingScroll();
        else
            DestroyModifier(ref _scrollSnappingModifier);
        return base.HasSnapModifier();
    }

    protected override void ConfigureInfiniteScroll()
    {
        if (_scrollInfiniteModifier == null && _scrollConfiguration.isScrollInfinite)
            SetScrollBehaviour(_scrollInfiniteModifier = MakeInfiniteModifier());
    }

    protected override void ConfigureSnappingScroll()
    {
        if (_scrollSnappingModifier != null || !_scrollConfiguration.isScrollSnapping)
            return;
        _scrollSnappingModifier = MakeSnappingModifier();
        _scrollSnappingModifier.SetSnappingModifierParameters(
            _rootTransform, _scrollConfiguration.SnapAnimationDurationClampValue, _scrollConfiguration.AnimationCurveEase);
        SetScrollBehaviour(_scrollSnappingModifier);
    }

    protected override void OnInertialScroll()
    {
        // At once: the views answer a tap that comes with it.
        if (ReleaseSpeed == 0)
            CompleteMove();
        else
            Throw(ReleaseSpeed);
    }

    /// <summary>Lets the content go on by itself, and completes the move.</summary>
    protected virtual void Throw(float speed) =>
        Glide(speed, 0, MathF.Abs(speed) * _scrollConfiguration.ClampInertiaDelayValue)
            .Ease(_scrollConfiguration.AnimationCurveEase)
            .OnDone(CompleteMove);

    /// <summary>Begins a move that takes the content on, at a speed that goes from one to the other.</summary>
    protected Tween Glide(float fromSpeed, float toSpeed, float seconds) =>
        // With the root as its target, so that it ends with the scene.
        _moveTween = Tweens.To(_rootTransform, _ => fromSpeed, (_, speed) => GoOn(speed), toSpeed, seconds)
            .OnUpdate(OnUpdateContentPosition);

    /// <summary>Makes a tween of the root the one move that runs, and ends it as all moves end.</summary>
    protected void Follow(Tween move, Action? complete)
    {
        StopMoving();
        _moveTween = move.OnStart(TellViewsOfStart).OnUpdate(OnUpdateContentPosition).OnDone(CompleteMove).OnDone(complete);
    }

    protected override void UpdateCurrentId() => CurrentIdOfObject = NearestId();

    protected override void OnCompleteMove()
    {
        if (HasSnapModifier() && _childObjects.Length > 0)
            _scrollSnappingModifier!.SnappingContent(CurrentIdOfObject, OnUpdateContentPosition);
    }

    protected override void TurnOffNeedlessObjects()
    {
        foreach (var child in _childObjects)
            child.SceneObject.Active = MathF.Abs(PlaceOf(child)) < _scrollConfiguration.HideObjectBorderPosition;
    }

    /// <param name="speed">The way in a steady frame.</param>
    private void GoOn(float speed) => AddScrollSpeed(speed * FrameEasing.Frames);

    private int NearestId()
    {
        var (current, nearest) = (CurrentIdOfObject, float.PositiveInfinity);
        for (var id = 0; id < _childObjects.Length; id++)
        {
            var distance = MathF.Abs(PlaceOf(_childObjects[id]));
            if (IsNearer(distance, nearest))
                (current, nearest) = (id, distance);
        }
        return current;
    }

    private void MoveUntilLeft(float way)
    {
        AddScrollSpeed(_wheelWayLeft - way);
        _wheelWayLeft = way;
    }

    private void StopMoving()
    {
        _moveTween?.Kill();
        _scrollSnappingModifier?.OnStartScroll();
    }

    private void TellViewsOfStart()
    {
        foreach (var view in _contentViews)
            view.OnStartScroll();
    }
}
