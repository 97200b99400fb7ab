namespace Playhouse.Games.Planes;

/// <summary>A thing for the pilot. Once it has appeared, a finger may carry it, and it gets to him whatever the child does.</summary>
public sealed class PresentContent : Component
{
    /// <summary>Seconds until it goes to the pilot by itself. Below 0 it waits for a finger.</summary>
    internal float _guaranteedGiveDelay = -1;

    /// <summary>Raised when it leaves for the pilot.</summary>
    internal readonly SceneEvent OnMoveToHero = new();

    /// <summary>Raised when it is back where it came from, and may appear again.</summary>
    internal readonly SceneEvent _returned = new();

    /// <summary>Seconds from a touch until it goes to the pilot, in the hand or not.</summary>
    private const float GrabDelay = 3;

    /// <summary>Seconds until it looks again for a pilot who has time.</summary>
    private const float RetryDelay = 0.3f;

    private static readonly NameId _appearParameter = "Appear";

    private PresentEdibility? _edibility;
    private Animator? _animator;
    private DragGesture _drag = null!;
    private Tween? _grabDelayTween;
    private Tween? _guaranteedGiveTween;
    private Vector3 _initialScale;
    private Vector3 _initialPosition;
    private Transform _initialParent = null!;
    private bool _appeared;

    /// <summary>Whether it is in a hand, on its way to the pilot, or with him.</summary>
    public bool PresentMoving { get; private set; }

    public bool Edible => _edibility?.IsEdible ?? false;

    /// <summary>Whether the pilot is there to take it, and nothing holds his plane.</summary>
    public static bool IsExpected => IsPilotThere && PlaneData.instance?.currentPlaneBehaviour is { IsFree: true };

    private static bool IsPilotThere => HeroPlanes.instance is { SceneObject.ActiveInTree: true };

    protected override void OnWake()
    {
        _edibility = Get<PresentEdibility>();
        _animator = Get<Animator>();
        _drag = Get<DragGesture>()!;
        _initialScale = Transform.Scale;
        _initialPosition = Transform.LocalPosition;
        _initialParent = Transform.Parent!;
        SetComponentsState(false);
        ListenUntilDestroyed(PlaneLandingController.onLanding, GivePresent);
    }

    /// <summary>The child may have gone to another game in the sky.</summary>
    protected override void OnFrame()
    {
        if (_appeared && !IsPilotThere)
            ResetPresent();
    }

    protected override void OnDestroy() => StopWaiting();

    public void Appear()
    {
        if (_appeared || PresentMoving)
            return;
        _appeared = true;
        KeepHome(true);
        GuaranteedGiveDelayStart();
        _animator?.Set(_appearParameter);
        SetComponentsState(true);
        if (_edibility != null)
            Signals.Get<HeroReactToPresentSignal>().Dispatch(_edibility);
    }

    /// <summary>Puts it into the hand of a finger. From now on it goes with the picture.</summary>
    public void TouchDown()
    {
        if (PresentMoving || !_appeared)
            return;
        PresentMoving = true;
        Tweens.Kill(Transform);
        Transform.SetParent(PlaneCamera.instance?.Transform);
        _grabDelayTween?.Kill();
        _grabDelayTween = GiveIn(GrabDelay);
    }

    /// <summary>Sends it to the pilot, as soon as he has time.</summary>
    public void GivePresent()
    {
        if (!_drag.Enabled || !_appeared)
            return;
        StopWaiting();
        if (!IsExpected)
        {
            _guaranteedGiveTween = GiveIn(RetryDelay);
            return;
        }
        PresentMoving = true;
        SetComponentsState(false);
        Tweens.Kill(Transform);
        Signals.Get<HeroPresentGrabSignal>().Dispatch(this);
        OnMoveToHero.Raise();
    }

    public void GuaranteedGiveDelayStart()
    {
        if (_guaranteedGiveDelay <= 0)
            return;
        _guaranteedGiveTween?.Kill();
        _guaranteedGiveTween = GiveIn(_guaranteedGiveDelay);
    }

    /// <summary>Sets whether a finger may carry it.</summary>
    public void SetComponentsState(bool state)
    {
        _drag.Enabled = state;
        Get<Collider>()?.Enabled = state;
        if (!state)
            _grabDelayTween?.Kill();
    }

    /// <summary>Called when the pilot is done with it.</summary>
    public void OnGrabCompleted() => ResetPresent();

    /// <summary>Puts it back as it was before it appeared.</summary>
    public void ResetPresent()
    {
        StopWaiting();
        SetComponentsState(false);
        Tweens.Kill(Transform);
        PresentMoving = _appeared = false;
        if (_initialParent.Alive() == null)
        {
            SceneObject.Destroy();
            return;
        }
        _animator?.Reset();
        Transform.SetParent(_initialParent);
        Transform.LocalPosition = _initialPosition;
        Transform.LocalRotation = Quaternion.Identity;
        Transform.Scale = _initialScale;
        KeepHome(false);
        _returned.Raise();
    }

    /// <summary>Destroys it, and the pilot no longer looks at it.</summary>
    public void DestroyPresent()
    {
        HeroPlanes.instance?.DisableStalking();
        SceneObject.Destroy();
    }

    private Tween GiveIn(float seconds) => Tweens.Call(seconds, GivePresent).InRealTime().BoundTo(this);

    private void StopWaiting()
    {
        _grabDelayTween?.Kill();
        _guaranteedGiveTween?.Kill();
    }

    /// <summary>Keeps its spawner from taking back what it came from, as long as it is away.</summary>
    private void KeepHome(bool isNeeded) => _initialParent.SceneObject.GetAbove<SpawnedObjectBase>()?.PauseAway = isNeeded;
}
