/*
 * A drag takes the sleigh from SleighMovement and hangs it on a TargetJoint that is made on
 * waking; LetGo gives it back. The pointer events only store the finger's place on the screen, and
 * OnStep draws the joint's target towards it.
 */
namespace Playhouse.Games.Cars;

/// <summary>Lets a finger carry a sleigh, which can't be driven meanwhile.</summary>
public sealed class SleighDrag : Component, IBeginDrag, IDrag, IEndDrag
{
    // The share of the way to the finger that its target goes in a physics step.
    private const float Softness = 0.1f;
    private const float MaxAngle = 90;

    private TargetJoint _targetJoint = null!;
    private Body _body = null!;
    private SleighMovement _movement = null!;
    private SleighOnGround _sleightOnGround = null!;
    private Vector2 _currentDragPosition;

    public bool isDragging { get; private set; }

    protected override void OnWake()
    {
        _targetJoint = SceneObject.Add(new TargetJoint { Enabled = false });
        _body = Get<Body>()!;
        _movement = Get<SleighMovement>()!;
        _sleightOnGround = Get<SleighOnGround>()!;
    }

    protected override void OnStep()
    {
        if (!isDragging || Camera.Main is not { } camera)
            return;
        // Converted anew in each step, so a resting finger still counts when the camera moves.
        Vector2 finger = camera.ToWorld(_currentDragPosition);
        // With the finger 10 units away the target goes 1 unit in the first step and 0.9 in the
        // next.
        _targetJoint.Target = Calc.Lerp(_targetJoint.Target, finger, Softness);
        _body.Angle = Calc.Clamp(_body.Angle, -MaxAngle, MaxAngle);
        if (_sleightOnGround.IsOnGround())
            return;
        _body.AngularVelocity = 0;
        _body.Angle = Calc.Lerp(_body.Angle, 0, Clock.FrameTime);
    }

    protected override void OnDisable() => LetGo();

    public bool IsDragging() => isDragging;

    public void OnBeginDrag(PointerEvent pointer)
    {
        _currentDragPosition = pointer.Position;
        _body.Stop();
        // Starts at the body, so the sleigh isn't pulled to where the last drag left the target.
        _targetJoint.Target = _body.Position;
        isDragging = _targetJoint.Enabled = true;
        _movement.Enabled = false;
    }

    public void OnDrag(PointerEvent pointer) => _currentDragPosition = pointer.Position;

    public void OnEndDrag(PointerEvent pointer) => LetGo();

    private void LetGo()
    {
        // OnDisable comes here without a drag too, and must not enable the movement then.
        if (!isDragging)
            return;
        isDragging = _targetJoint.Enabled = false;
        _body.AngularVelocity = 0;
        _movement.Enabled = true;
    }
}
