/*
 * Moves two transforms: the body _frog hops along a randomly picked path, while the leap lifts the
 * object's own Transform, which base.InitObject puts back. InitObject sets the body at the path's
 * start and grows it from nothing; each call of StartAnimation then makes one hop. OnTapAction
 * only triggers the animator, and JumpOnTap does the leap. While _canUpdate is true, OnFrame sets
 * the body's scale by depth; otherwise a tween may have it.
 */
namespace Playhouse.Games.MagicSchool;

/// <summary>Hops to and fro along a path on the floor, and leaps out of the picture when it is touched.</summary>
public sealed class MenuTouchableFrog : MenuTouchableObject
{
    private const float HopSeconds = 1;
    private const float LeapSeconds = 2;

    /// <summary>What hops. Its size and order follow from how near it is.</summary>
    internal SceneObject _frog = null!;

    internal Vector2 _minMaxSortingOrder = (50, 100);
    internal Vector2 _minMaxScale = (1, 1.5f);
    internal float _onJumpScaleMultiplier = 1.5f;

    /// <summary>To this height of the world it leaps.</summary>
    internal float _tapPositionY;

    internal Curve _jumpAnimationCurve = null!;

    /// <summary>Each time it takes any one of them.</summary>
    internal LineRenderer[] _pathLines = [];

    private FloorDepth _ground;
    private Vector3[] _pathPoints = [];
    private int _currentPointIndex;
    private int _pathDirectionMultiplier = 1;
    private float _initialScale;
    private bool _canUpdate;
    private Tween? _jumpAnimationSequence;
    private Tween? _scaleSequence;

    protected override ASignal? Wand => Signals.Get<MagicWandEnableFrogsSignal>();

    protected override void OnStart()
    {
        base.OnStart();
        _ground = FloorDepth.OfGround;
        _animator.KeepsState = true;
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (_canUpdate)
            StandInDepth();
    }

    public override void InitObject()
    {
        base.InitObject();
        StopMoving();
        _pathPoints = Chance.Pick(_pathLines).PointsInWorld();
        _frog.Transform.Position = _pathPoints[0];
        // The direction survives from the last round. If it is still -1, the first StartAnimation
        // turns it forward with a hop on the spot.
        _currentPointIndex = _pathDirectionMultiplier;
        StandInDepth();
        // StandInDepth has just set the scale for the path's start; it must be read before the
        // zero below wipes it, as the growth and the leap both aim by it.
        _initialScale = _frog.Transform.Scale.X;
        _frog.Transform.Scale = Vector3.Zero;
        _scaleSequence = _frog.Transform.ScaleTo(_initialScale, 1).Ease(Ease.InOutSine).OnDone(() => _canUpdate = true);
    }

    /// <summary>One hop. At each end of its path it makes one on the spot, and turns back.</summary>
    public override void StartAnimation()
    {
        // With 4 points, the hop to point 3 leaves the index at 4; the next call hops to 3 again,
        // and the one after goes to 2.
        if (_currentPointIndex < 0)
            (_currentPointIndex, _pathDirectionMultiplier) = (0, 1);
        else if (_currentPointIndex >= _pathPoints.Length)
            (_currentPointIndex, _pathDirectionMultiplier) = (_pathPoints.Length - 1, -1);
        _jumpAnimationSequence?.Kill();
        _jumpAnimationSequence = _frog.Transform.MoveTo(_pathPoints[_currentPointIndex], HopSeconds).Ease(_jumpAnimationCurve);
        _currentPointIndex += _pathDirectionMultiplier;
    }

    public override void OnTapAction()
    {
        base.OnTapAction();
        _animator.Set(Tap);
    }

    public void JumpOnTap()
    {
        // Clears _canUpdate too, or OnFrame would overwrite the leap's scale in every frame.
        StopMoving();
        _jumpAnimationSequence = new Sequence()
            .Append(Transform.MoveYTo(_tapPositionY, LeapSeconds).Ease(_jumpAnimationCurve))
            .Join(_frog.Transform.ScaleTo(_initialScale * _onJumpScaleMultiplier, 1).Ease(_jumpAnimationCurve));
        _currentPointIndex += _pathDirectionMultiplier;
    }

    public void DisableAnimator() => _animator.Enabled = false;

    protected override void Hide()
    {
        base.Hide();
        StopMoving();
    }

    private void StopMoving()
    {
        _canUpdate = false;
        _scaleSequence?.Kill();
        _jumpAnimationSequence?.Kill();
    }

    private void StandInDepth()
    {
        var y = _frog.Transform.Position.Y;
        var scale = _ground.ValueAt(y, _minMaxScale);
        _frog.Transform.Scale = (scale, scale, 1);
        _sortingGroup.Order = _ground.OrderAt(y, _minMaxSortingOrder);
    }
}
