/*
 * Welds two solver bodies at the angle between them on tying; Refresh in the base calls Tie, then
 * Tune for the anchors.
 */
using SolverBody = nkast.Aether.Physics2D.Dynamics.Body;
using SolverJoint = nkast.Aether.Physics2D.Dynamics.Joints.Joint;
using SolverWeld = nkast.Aether.Physics2D.Dynamics.Joints.WeldJoint;

namespace Stage;

/// <summary>Holds two bodies together as they stand when it takes hold.</summary>
public sealed class FixedJoint : Joint
{
    private SolverWeld? _weld;

    /// <summary>
    /// Bodies at 0.2 and 0.5 radians keep their difference of 0.3; left at 0, the weld would turn
    /// them to one angle.
    /// </summary>
    private protected override SolverJoint Tie(SolverBody own, SolverBody other) =>
        _weld = new SolverWeld(own, other, default, default) { ReferenceAngle = other.Rotation - own.Rotation };

    private protected override void Tune(Vector2 own, Vector2 other) =>
        (_weld!.LocalAnchorA, _weld.LocalAnchorB) = (own.ToSolver(), other.ToSolver());
}
