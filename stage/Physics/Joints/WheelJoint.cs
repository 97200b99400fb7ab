/*
 * Lets the connected body slide along one sprung axis of its own body and spin, driven by a motor
 * if wanted. Tie makes the solver's joint, and Tune hands over anchors, axis, spring and motor
 * whenever one of them changes.
 */
using SolverBody = nkast.Aether.Physics2D.Dynamics.Body;
using SolverJoint = nkast.Aether.Physics2D.Dynamics.Joints.Joint;
using SolverWheel = nkast.Aether.Physics2D.Dynamics.Joints.WheelJoint;

namespace Stage;

/// <summary>Hangs a wheel, the connected body, from its own body by a spring. It holds the wheel where it is at first.</summary>
public sealed class WheelJoint : Joint
{
    private SolverWheel? _wheel;

    public Suspension Suspension { get; set { field = value; Changed(); } } = new(Frequency: 2, Damping: 0.7f);

    public WheelMotor Motor { get; set { field = value; Changed(); } }

    /// <summary>Switched off, the wheel rolls freely.</summary>
    public bool UsesMotor { get; set { field = value; Changed(); } }

    /// <summary>
    /// Found afresh after a pause, the places would take a wheel that hangs askew as its rest.
    /// </summary>
    private protected override bool RemembersPlaces => true;

    private protected override Vector2 UsualPlace => Connected?.Transform.Position ?? Transform.Position;

    private protected override SolverJoint Tie(SolverBody own, SolverBody other) =>
        _wheel = new SolverWheel(own, other, default, new(0, 1));

    private protected override void Tune(Vector2 own, Vector2 other)
    {
        (_wheel!.LocalAnchorA, _wheel.LocalAnchorB) = (own.ToSolver(), other.ToSolver());
        // The solver takes the axis in world directions, so it is turned along with the carrying
        // body. An angle of 90 makes right into (0, 1), that body's own up.
        _wheel.Axis = _wheel.BodyA.GetWorldVector(((Vector2)(Quaternion.AboutZ(Suspension.Angle) * Vector3.Right)).ToSolver());
        (_wheel.Frequency, _wheel.DampingRatio) = (Suspension.Frequency, Suspension.Damping);
        (_wheel.MotorSpeed, _wheel.MaxMotorTorque) = (Motor.Speed * Calc.ToRadians, Motor.MaxTorque);
        _wheel.MotorEnabled = UsesMotor;
    }
}
