namespace Playhouse.Games.Cars;

/// <summary>A car whose face tells how fast it is.</summary>
public sealed class GhostCar : Component
{
    internal float minVelocity = 2;
    internal float middleVelocity = 3;
    internal float maxVelocity = 18;

    private static readonly NameId _eyeBlink = "EyeBlink";
    private static readonly NameId _isMoving = "IsMoving";
    private static readonly NameId _isFast = "IsFast";

    private Animator _animator = null!;
    private Body _rigidbody2D = null!;
    private Coroutine? _coroutine;

    protected override void OnWake()
    {
        _animator = Get<Animator>()!;
        _rigidbody2D = Get<Body>()!;
    }

    protected override void OnEnable() => ListenUntilDisabled(ScenesManager.OnTrackLoaded, EnableAnimator);

    protected override void OnDisable() => DisableAnimation();

    public void EnableAnimator()
    {
        if (_coroutine is not { IsRunning: true })
            _coroutine = StartCoroutine(Follow());
    }

    public void DisableAnimation() => _coroutine?.Stop();

    public void EnableEyeBlink() => _animator.Set(_eyeBlink, true);

    public void DisableEyeBlink() => _animator.Set(_eyeBlink, false);

    private IEnumerator<Wait> Follow()
    {
        var pause = Wait.Seconds(0.5f);
        while (true)
        {
            Show(MathF.Abs(_rigidbody2D.Velocity.X));
            yield return pause;
        }
    }

    /// <summary>A fast car that slows down stays thrilled until it almost stands.</summary>
    private void Show(float speed)
    {
        if (speed > minVelocity && speed < maxVelocity)
        {
            _animator.Set(_isMoving, true);
        }
        else if (speed > maxVelocity)
        {
            _animator.Set(_isFast, true);
        }
        else if (speed < middleVelocity)
        {
            _animator.Set(_isFast, false);
            _animator.Set(_isMoving, false);
        }
    }
}
