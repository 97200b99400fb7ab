namespace Playhouse.Games.Planes;

/// <summary>A tiny cloud that jumps from its big one onto the plane, and holds on for a while.</summary>
public sealed class CandyCloudController : Component, ITriggerEnter
{
    /// <summary>The one on its own object.</summary>
    internal Animator miniCloudAnimator = null!;

    /// <summary>Falls off it on the way.</summary>
    internal ParticleEmitter miniCloudParticleSystem = null!;
    internal Animator parentCloudAnimator = null!;

    /// <summary>Where it sits, from the plane's middle: towards the nose, and up.</summary>
    internal Vector2 _seat;

    /// <summary>Its scale on the plane, within the plane's drawing.</summary>
    internal float _scale;

    /// <summary>Raised when it jumps onto the plane.</summary>
    internal readonly SceneEvent _parented = new();

    // In seconds.
    internal float _setParentDelay = 0.35f;
    internal float _autoUnparentDelay = 10;

    private static readonly NameId isParented = "isParented";
    private static readonly NameId Hit = "Hit";
    private static readonly NameId AutoDisconnect = "AutoDisconnect";

    private const float JumpHeight = 1;
    private const float JumpSeconds = 0.4f;

    private Passenger _passenger = null!;
    private Coroutine? _autoUnParent;

    /// <summary>Whether it sits on the plane.</summary>
    public bool IsParented => miniCloudAnimator.GetBool(isParented);

    protected override void OnWake()
    {
        miniCloudAnimator.KeepsState = true;
        miniCloudParticleSystem.Emits = false;
        _passenger = Get<Passenger>()!;
    }

    protected override void OnEnable() => ListenUntilDisabled(PlaneLandingController.onLanding, LetGo);

    /// <summary>It gets off: whatever has hidden the plane has no room for a passenger.</summary>
    protected override void OnDisable()
    {
        CancelDelays(SetPlaneAsParent);
        UnParent();
    }

    public void OnTriggerEnter(Collider other)
    {
        if (!other.IsPlane())
            return;
        parentCloudAnimator.Set(Hit);
        Delay(SetPlaneAsParent, _setParentDelay);
        _autoUnParent?.Stop();
        _autoUnParent = StartCoroutine(DisconnectLater());
    }

    public void SetPlaneAsParent()
    {
        if (IsParented || PlaneData.instance is not { currentPlaneBehaviour: { } plane, currentPlaneController.hookTransform: { } hook })
            return;
        miniCloudAnimator.Set(isParented, true);
        miniCloudAnimator.Reset(Hit);
        miniCloudParticleSystem.Emits = true;
        _passenger.Board(hook);
        var seat = plane.Transform.ToWorld((_seat.X, _seat.Y * plane.GetPlaneDirection()));
        Transform.JumpLocalTo(hook.ToLocal(seat), JumpHeight / hook.WorldScale.X, 1, JumpSeconds);
        Transform.ScaleTo((_scale, _scale, 1), JumpSeconds);
        _parented.Raise();
    }

    /// <summary>Puts it back on its big cloud.</summary>
    public void UnParent()
    {
        _autoUnParent?.Stop();
        Tweens.Kill(Transform);
        miniCloudParticleSystem.Emits = false;
        miniCloudAnimator.Reset();
        _passenger.GoHome();
    }

    public void DestroyClouds() => SceneObject.Destroy();

    private void LetGo() => miniCloudAnimator.Set(AutoDisconnect, true);

    private IEnumerator<Wait> DisconnectLater()
    {
        miniCloudAnimator.Set(AutoDisconnect, false);
        yield return Wait.Seconds(_autoUnparentDelay);
        LetGo();
    }
}
