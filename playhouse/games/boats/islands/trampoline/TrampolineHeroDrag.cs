/*
 * Turns a finger's touch into the pull of a joint on the jumper's body, and tells
 * TrampolineController by its state what is going on. Take starts the pull, Lead moves its target,
 * and Release ends it with DragEnded, from which the controller's next step makes a fall or a
 * sling. SetupDrag has to come before the rest.
 */
using static Playhouse.Games.Boats.TrampolineController;

namespace Playhouse.Games.Boats;

/// <summary>A finger takes the jumper along, on a springy joint.</summary>
public sealed class TrampolineHeroDrag : HeldTarget
{
    private TrampolineController _trampolineController = null!;
    private Boundary _trampolineBounds;
    private Body _heroRiggidBody = null!;
    private TargetJoint _heroTargetJoint2D = null!;
    private Vector2 _touchOffset;

    /// <summary>The velocity that he had before the finger took him.</summary>
    private Vector2 _velocity;

    private protected override int Priority => 10;

    internal void SetupDrag(Body heroBody, TrampolineController trampolineController)
    {
        _heroRiggidBody = heroBody;
        _trampolineController = trampolineController;
        _heroTargetJoint2D = Get<TargetJoint>()!;
    }

    /// <summary>
    /// Counts only in DragEnded, thus after Release and before the controller's next step, which
    /// leaves that state.
    /// </summary>
    public override void TouchClick(Vector2 screenPosition, int fingerId) => _trampolineController.Encourage(_velocity);

    /// <summary>No finger holds him.</summary>
    public void ResetDrag()
    {
        ForgetTouch();
        _heroTargetJoint2D.Enabled = false;
    }

    internal void ResetDragBounds(Boundary bounds) => _trampolineBounds = bounds;

    protected override bool Take(Vector2 screenPosition)
    {
        _velocity = _heroRiggidBody.Velocity;
        // Keeps him from leaping to the finger: held 0.5 above his middle, he stays 0.5 below it.
        _touchOffset = _heroRiggidBody.Position - ToWorld(screenPosition);
        // Set before the joint is enabled, or it would tug him towards its former target.
        _heroTargetJoint2D.Target = _heroRiggidBody.Position;
        _heroTargetJoint2D.Enabled = true;
        _trampolineController.currentState = TrampolineStates.Dragging;
        _trampolineController._onHold.Raise(ToWorld(screenPosition));
        return true;
    }

    /// <summary>
    /// First kept in his room, then, with his feet below the cloth, near its middle.
    /// </summary>
    protected override void Lead(Vector2 screenPosition) =>
        _heroTargetJoint2D.Target = _trampolineController.OverCloth(_trampolineBounds.Clamp(ToWorld(screenPosition) + _touchOffset));

    protected override void Release(Vector2 screenPosition)
    {
        _heroTargetJoint2D.Enabled = false;
        _heroRiggidBody.Frozen |= BodyAxes.Rotation;
        _trampolineController.currentState = TrampolineStates.DragEnded;
    }
}
