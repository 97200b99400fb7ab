namespace Playhouse.Games.Cars;

/// <summary>Swings its object once whenever the row around it moves quickly. In the animator's number "Bend", 0.5 is upright.</summary>
public abstract class SwipeBendBase : Component
{
    /// <summary>The row's speed, in pixels a second.</summary>
    internal float _scrollVelocity;
    internal float _minScrollVelocity = 500;

    /// <summary>The course of a swing to the right; it ends upright. To the left it is mirrored.</summary>
    internal Curve _easingCurve = Curve.Line((0, 0), (1, 1));
    internal float _maxBendDuration = 1.1f;

    /// <summary>How closely the bend follows the swing: its share of the way there in a second.</summary>
    internal float _bendSmoothMultiplier = 20;

    private static readonly NameId _isMovedBool = "IsMoved";
    private static readonly NameId _bendFloat = "Bend";

    private Animator _animator = null!;
    private Tween? _bendTween;
    private float _bendTime;
    private int _bendDirection;
    private float _currentBend = 0.5f;
    private bool _isMoved;

    protected override void OnWake() => _animator = Get<Animator>()!;

    protected override void OnFrame()
    {
        if (_isMoved)
            return;
        UpdateVelocity();
        if (MathF.Abs(_scrollVelocity) >= _minScrollVelocity)
            Swing(MathF.Sign(_scrollVelocity));
    }

    protected override void OnDisable() => _bendTween?.Kill();

    /// <summary>Does nothing while it swings already.</summary>
    /// <param name="direction">1 to the right, -1 to the left.</param>
    public void Swing(int direction)
    {
        if (_isMoved)
            return;
        SetMoved(true);
        _bendDirection = direction;
        _bendTime = 0;
        StartBendTween();
    }

    protected virtual void StartBendTween()
    {
        _bendTween?.Kill();
        _bendTween = Tweens.To(this, static self => self._bendTime, static (self, time) => self._bendTime = time, 1, _maxBendDuration)
            .Ease(_easingCurve)
            .OnUpdate(Bend)
            .OnDone(EndBend)
            .OnKill(EndBend);
    }

    protected abstract void UpdateVelocity();

    private void Bend()
    {
        var target = _bendDirection > 0 ? _bendTime : 1 - _bendTime;
        _currentBend = Calc.Lerp(_currentBend, target, Clock.FrameTime * _bendSmoothMultiplier);
        _animator.Set(_bendFloat, _currentBend);
    }

    private void EndBend()
    {
        SetMoved(false);
        _scrollVelocity = 0;
    }

    private void SetMoved(bool isMoved)
    {
        _isMoved = isMoved;
        _animator.Set(_isMovedBool, isMoved);
    }
}
