namespace Playhouse.Games.Planes;

/// <summary>Fetches a part from above the picture, and lowers it on a rope until the child takes it.</summary>
public sealed class HookController : Component
{
    /// <summary>The place on the hook where the middle of a part hangs.</summary>
    internal Transform _partHingePlace = null!;

    /// <summary>What moves up and down, with hook and rope below it.</summary>
    internal Transform _midPoint = null!;

    /// <summary>How far it shakes sideways at the end of a way down that takes a second.</summary>
    internal float _ropeShakeForce = 0.25f;
    internal float _shakeDuration = 0.6f;

    // The heights of the middle point when it is down and up.
    internal float _minYOffset;
    internal float _maxYOffset;
    internal float _ascendDuration;
    internal float _descendDuration = 1;

    /// <summary>Its place in the crane's list.</summary>
    internal int hookIndex;
    internal readonly SceneEvent<HookState> _stateChanged = new();

    private BridgePart? _hingedPart;
    private Sequence? _descensionSequence;
    private Tween? _ascensionTween;
    private HookState _currentState;

    public enum HookState
    {
        Ascended = 0,
        Ascending = 1,
        Descended = 2,
        Descending = 3,
    }

    /// <summary>Whether it has a part, or goes up to fetch one.</summary>
    public bool IsPartHinged => _hingedPart != null;

    protected override void OnDisable() => KillTweens();

    /// <summary>Brings a part, and goes up first to fetch it if it has to.</summary>
    public void Hinge(BridgePart part)
    {
        _hingedPart = part;
        part.OnHingeStart(_partHingePlace, hookIndex);
        if (_currentState == HookState.Ascended)
            Bring(part);
        else
            Ascend();
    }

    public void Unhinge()
    {
        _hingedPart?.OnUnhinge();
        _hingedPart = null;
    }

    public void Ascend()
    {
        KillTweens();
        SetState(HookState.Ascending);
        _ascensionTween = _midPoint.MoveLocalYTo(_maxYOffset, _ascendDuration).Ease(Ease.Linear).InSteps().OnDone(EndAscent);
    }

    public void Descend()
    {
        KillTweens();
        SetState(HookState.Descending);
        _descensionSequence = new Sequence()
            .Append(_midPoint.MoveLocalYTo(_minYOffset, _descendDuration).Ease(Ease.Linear))
            .Append(_midPoint.Shake((_ropeShakeForce / _descendDuration, 0, 0), _shakeDuration))
            .Call(() => SetState(HookState.Descended))
            .InSteps();
    }

    /// <summary>Lets go of what hangs on it, and goes up.</summary>
    public void Reset()
    {
        Unhinge();
        Ascend();
    }

    /// <summary>Puts it up at once, at rest.</summary>
    public void ResetMidPoint()
    {
        _midPoint.LocalPosition = _midPoint.LocalPosition with { Y = _maxYOffset };
        if (_midPoint.Get<Body>() is { } body)
            body.Stop();
    }

    public void SetState(HookState state)
    {
        _currentState = state;
        _stateChanged.Raise(state);
    }

    public void KillTweens()
    {
        _descensionSequence?.Kill();
        _ascensionTween?.Kill();
    }

    internal bool Brings(BridgePart part) => _hingedPart == part;

    private void EndAscent()
    {
        SetState(HookState.Ascended);
        if (_hingedPart is { } part)
            Bring(part);
    }

    private void Bring(BridgePart part)
    {
        part.OnHingeEnd();
        Descend();
    }
}
