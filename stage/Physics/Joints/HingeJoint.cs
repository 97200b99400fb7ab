/*
 * Joins two solver bodies at one anchor on each and leaves their angles free; Refresh in the base
 * drives Tie and Tune.
 */
using SolverBody = nkast.Aether.Physics2D.Dynamics.Body;
using SolverHinge = nkast.Aether.Physics2D.Dynamics.Joints.RevoluteJoint;
using SolverJoint = nkast.Aether.Physics2D.Dynamics.Joints.Joint;

namespace Stage;

/// <summary>Pins two bodies together at a point, about which both can turn.</summary>
public sealed class HingeJoint : Joint
{
    private SolverHinge? _hinge;

    /// <summary>
    /// The anchor may stay at default here, as Refresh calls Tune right after tying.
    /// </summary>
    private protected override SolverJoint Tie(SolverBody own, SolverBody other) =>
        _hinge = new SolverHinge(own, other, default);

    private protected override void Tune(Vector2 own, Vector2 other) =>
        (_hinge!.LocalAnchorA, _hinge.LocalAnchorB) = (own.ToSolver(), other.ToSolver());
}
