namespace Playhouse.Games.Cars;

/// <summary>Tells the animator on its object how the car moves, from the beginning of a race on.</summary>
public abstract class CarAnimatorSync : Component
{
    private Body _body = null!;
    private Coroutine? _coroutine;

    private protected Animator Animator { get; private set; } = null!;

    /// <summary>Units a second, to the right.</summary>
    private protected float Speed => _body.Velocity.X;

    protected override void OnWake()
    {
        Animator = Get<Animator>()!;
        _body = SceneObject.GetAbove<CarWheel>()!.Get<Body>()!;
    }

    protected override void OnEnable() => ListenUntilDisabled(ScenesManager.OnTrackLoaded, Begin);

    protected override void OnDisable() => DisableAnimation();

    public void DisableAnimation() => _coroutine?.Stop();

    private protected abstract IEnumerator<Wait> Follow();

    private protected void Begin()
    {
        if (_coroutine is not { IsRunning: true })
            _coroutine = StartCoroutine(Follow());
    }
}
