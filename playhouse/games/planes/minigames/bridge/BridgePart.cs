namespace Playhouse.Games.Planes;

/// <summary>A part of a bridge: it comes on a hook, is dragged to its place, and falls when it is let go elsewhere.</summary>
public sealed class BridgePart : Component, ITriggerEnter, ITriggerExit
{
    internal BridgePartPlace _partTargetPlace = null!;

    /// <summary>The rope, seen while it hangs.</summary>
    internal SceneObject? _rope;

    /// <summary>Seconds in which it glides into its place.</summary>
    internal float _alignDuration = 1;
    internal Constraint _posConstraint = null!;
    internal Constraint _rotConstraint = null!;
    internal Body partRigidbody = null!;
    internal DragGesture _drag = null!;

    /// <summary>The index of the hook that took it.</summary>
    internal int hookIndex;
    internal readonly SceneEvent<PartState> _stateChanged = new();

    private PartState _currentState = PartState.Reset;
    private Transform? _partHingePlace;
    private bool _accepted;
    private bool _isHeld;
    private Sequence? _alignSequence;

    public enum PartState
    {
        Unhinged = 0,
        Hinged = 1,
        Falling = 2,
        Drag = 3,
        Accepting = 4,
        Accepted = 5,
        Reset = 6,
    }

    public BridgePartPlace PartTargetPlace => _partTargetPlace;

    public bool IsHinged => _currentState == PartState.Hinged;

    internal bool IsAccepted => _currentState == PartState.Accepted;

    /// <summary>Whether a finger has it, or let go of it on its place while another part was on its way.</summary>
    internal bool IsWithChild => _currentState == PartState.Drag;

    internal bool WaitsInPlace => IsWithChild && !_isHeld && _accepted;

    protected override void OnWake() => SetState(PartState.Reset);

    protected override void OnDisable() => KillTweens();

    public void OnTriggerEnter(Collider other)
    {
        if (other.SceneObject == _partTargetPlace.SceneObject)
            _accepted = _partTargetPlace.hasSupport;
        else if (other.SceneObject == CraneController.instance?.LevelBounds)
        {
            SetState(PartState.Reset);
            CraneController.instance!.Hinge(this);
        }
    }

    public void OnTriggerExit(Collider other)
    {
        if (other.SceneObject == _partTargetPlace.SceneObject)
            _accepted = false;
    }

    public void SetState(PartState state)
    {
        _currentState = state;
        switch (state)
        {
            case PartState.Unhinged:
                DisableConstraint();
                break;
            case PartState.Hinged:
                LetGoOfFinger();
                EnableDrag();
                _rope?.Active = true;
                SetKinematic(true);
                EnableConstraint();
                break;
            case PartState.Falling:
                SetKinematic(false);
                break;
            case PartState.Drag:
                _rope?.Active = false;
                SetKinematic(true);
                DisableConstraint();
                break;
            case PartState.Accepting:
                SetKinematic(true);
                DisableDrag();
                CraneController.instance?.BeginAcception();
                DisableConstraint();
                break;
            case PartState.Accepted:
                CraneController.instance?.Accept(this);
                break;
            case PartState.Reset:
                _rope?.Active = false;
                DisableConstraint();
                DisableDrag();
                SetKinematic(true);
                break;
        }
        _stateChanged.Raise(state);
    }

    /// <summary>Called when a finger has taken it, from its hook or in its fall.</summary>
    public void OnDragStart()
    {
        _isHeld = true;
        CraneController.instance?.Unhinge(this);
        SetState(PartState.Drag);
    }

    /// <summary>Lets it glide or fall, unless a hook has taken it out of the hand.</summary>
    public void OnDragEnd()
    {
        _isHeld = false;
        if (_currentState != PartState.Drag)
            return;
        if (!_accepted)
            SetState(PartState.Falling);
        else if (CraneController.instance is { IsAccepting: false })
            AcceptOnAlign();
    }

    /// <summary>Glides into its place.</summary>
    public void AcceptOnAlign()
    {
        DisableDrag();
        SetKinematic(true);
        KillTweens();
        SetState(PartState.Accepting);
        _alignSequence = new Sequence()
            .Append(Transform.MoveTo(_partTargetPlace.Transform.Position, _alignDuration).Ease(Ease.OutQuad))
            .Join(Transform.TurnTo(0, _alignDuration))
            .Call(() => SetState(PartState.Accepted));
    }

    public void OnAccept() => _partTargetPlace.OnAccept();

    /// <summary>Called when a hook sets out to fetch it.</summary>
    public void OnHingeStart(Transform partHingePlace, int hookIndex) => (_partHingePlace, this.hookIndex) = (partHingePlace, hookIndex);

    public void OnHingeEnd() => SetState(PartState.Hinged);

    public void OnUnhinge() => SetState(PartState.Unhinged);

    public void Respawn(Vector3 position)
    {
        SetKinematic(true);
        Transform.Rotation = Quaternion.Identity;
        Transform.Position = position;
    }

    /// <summary>Takes it out of whatever hand or place it is in. Fingers can take it again.</summary>
    public void ResetPart()
    {
        KillTweens();
        SetState(PartState.Reset);
        EnableDrag();
    }

    /// <summary>Puts it in its place at once, unheard.</summary>
    internal void StandInPlace()
    {
        ResetPart();
        DisableDrag();
        Respawn(_partTargetPlace.Transform.Position);
        _currentState = PartState.Accepted;
        OnAccept();
    }

    /// <summary>Stops it. From then on only hooks and fingers move it, or else it falls.</summary>
    public void SetKinematic(bool isKinematic)
    {
        ResetVelocity();
        partRigidbody.Kind = isKinematic ? BodyKind.Kinematic : BodyKind.Dynamic;
    }

    public void EnableDrag() => _drag.Enabled = true;

    public void DisableDrag() => _drag.Enabled = false;

    /// <summary>Ties it to its hook.</summary>
    public void EnableConstraint()
    {
        Log.Info($"{SceneObject.Name} constraint enabled");
        DisableConstraint();
        foreach (var constraint in (ReadOnlySpan<Constraint>)[_posConstraint, _rotConstraint])
        {
            constraint.Sources.Add(new ConstraintSource(_partHingePlace));
            constraint.Enabled = true;
        }
    }

    public void DisableConstraint()
    {
        foreach (var constraint in (ReadOnlySpan<Constraint>)[_posConstraint, _rotConstraint])
        {
            constraint.Sources.Clear();
            constraint.Enabled = false;
        }
    }

    public void ResetVelocity() => partRigidbody.Stop();

    public void KillTweens() => _alignSequence?.Kill();

    private void LetGoOfFinger()
    {
        DisableDrag();
        _accepted = false;
    }
}
