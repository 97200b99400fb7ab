namespace Playhouse.Games.Boats;

/// <summary>A finger takes the jumper along, on a springy joint.</summary>
public sealed class TrampolineHeroDrag : HeldTarget
{
    private TrampolineController _trampolineController = null!;
    private Boundary _trampolineBounds;
    private Body _heroRiggidBody = null!;
    private Vector2 _touchOffset;

    /// <summary>That he had when he was taken.</summary>
    private Vector2 _velocity;
    private TargetJoint? _heroTargetJoint2D;

    private protected override int Priority => 10;

    internal void SetupDrag(Body heroBody, TrampolineController trampolineController)
    {
        (_heroRiggidBody, _trampolineController) = (heroBody, trampolineController);
        _heroTargetJoint2D = Get<TargetJoint>();
    }

    public override void TouchClick(Vector2 screenPosition, int fingerId) => _trampolineController.Encourage(_velocity);

    /// <summary>No finger holds him.</summary>
    public void ResetDrag()
    {
        ForgetTouch();
        _heroTargetJoint2D?.Enabled = false;
    }

    internal void ResetDragBounds(Boundary bounds) => _trampolineBounds = bounds;

    protected override bool Take(Vector2 screenPosition)
    {
        _velocity = _heroRiggidBody.Velocity;
        _touchOffset = _heroRiggidBody.Position - ToWorld(screenPosition);
        if (_heroTargetJoint2D is { } joint)
        {
            joint.Target = _heroRiggidBody.Position;
            joint.Enabled = true;
        }
        _trampolineController.currentState = TrampolineController.TrampolineStates.Dragging;
        _trampolineController._onHold.Raise(ToWorld(screenPosition));
        return true;
    }

    protected override void Lead(Vector2 screenPosition) =>
        _heroTargetJoint2D?.Target = _trampolineController.OverCloth(_trampolineBounds.Clamp(ToWorld(screenPosition) + _touchOffset));

    protected override void LetGo(Vector2 screenPosition)
    {
        _heroTargetJoint2D?.Enabled = false;
        _heroRiggidBody.Frozen |= BodyAxes.Rotation;
        _trampolineController.currentState = TrampolineController.TrampolineStates.DragEnded;
    }
}
