/*
 * Pulls a body after the finger through a joint that is on only during a drag. Pointer events
 * store the finger's screen position, and each physics step turns it into a world target. Driving
 * is switched off meanwhile and comes back at the end.
 */
namespace Playhouse.Games.Cars;

/// <summary>Lets a finger carry a sleigh.</summary>
public sealed class SleighDrag : Component, IBeginDrag, IDrag, IEndDrag
{
    private const float Softness = 0.1f;
    private const float MaxAngle = 90;

    private TargetJoint _targetJoint = null!;
    private Body _body = null!;
    private Vector2 _finger;

    public bool isDragging { get; private set; }

    protected override void OnWake()
    {
        _targetJoint = SceneObject.Add(new TargetJoint { Enabled = false });
        _body = Get<Body>()!;
    }

    protected override void OnStep()
    {
        if (!isDragging)
            return;
        // Converted anew each step, so a resting finger still leads when the camera moves.
        Vector2 finger = Camera.Main!.ToWorld(_finger, Camera.Main.Transform.Position.Z + Camera.Nearest);
        // Goes a tenth of the remaining way each step: from 10 units off to 9, then 8.1.
        _targetJoint.Target = Calc.Lerp(_targetJoint.Target, finger, Softness);
        _body.Angle = Calc.Clamp(_body.Angle, -MaxAngle, MaxAngle);
        if (Get<SleighOnGround>() is { } ground && ground.IsOnGround())
            return;
        // Off the ground it stops spinning and eases upright.
        _body.AngularVelocity = 0;
        _body.Angle = Calc.Lerp(_body.Angle, 0, Clock.FrameTime);
    }

    public bool IsDragging() => isDragging;

    public void OnBeginDrag(PointerEvent pointer)
    {
        isDragging = true;
        _finger = pointer.Position;
        SetDriving(false);
        (_body.Velocity, _body.AngularVelocity) = (Vector2.Zero, 0);
        // Starting at the body itself avoids a jerk towards an old target.
        _targetJoint.Target = _body.Position;
        _targetJoint.Enabled = true;
    }

    public void OnDrag(PointerEvent pointer) => _finger = pointer.Position;

    public void OnEndDrag(PointerEvent pointer)
    {
        isDragging = _targetJoint.Enabled = false;
        _body.AngularVelocity = 0;
        _body.Kind = BodyKind.Dynamic;
        SetDriving(true);
    }

    private void SetDriving(bool isOn)
    {
        if (Get<SleighMovement>() is not { } movement)
            return;
        movement.Enabled = isOn;
        // Cleared both ways, so no pedal pressed before carries over.
        movement.isAccelerate = movement.isBreak = false;
    }
}
