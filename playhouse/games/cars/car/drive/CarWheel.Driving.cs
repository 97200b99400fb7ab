namespace Playhouse.Games.Cars;

// What the finger does: it is a pedal, or carries the car.
public sealed partial class CarWheel
{
    // The motor turns to the left for a car that goes to the right.
    private const int Forward = -1;
    private const int Backward = 1;
    private const int Undecided = 0;

    // While the car is slower, the finger may choose another way.
    private const float SlowEnoughToTurn = 4;
    private const float RollingDrag = 0.5f;

    // What a tap is worth: a second later comes the next, and the slowest car gets up any slope.
    private const float SecondsOfPush = 1.3f;

    // On a slope it lasts until the car is over the top, so that this doesn't roll back before the next tap.
    private const float LongestPush = 8;

    private const float Standing = 1;

    // The height gained on each unit of the way.
    private const float Climb = 0.06f;

    private int _direction = Forward;
    private float _dragLastPos;

    /// <summary>The number of the finger that drives or carries it.</summary>
    private int _finger;

    /// <summary>When a tap ahead of the car began to push it. No finger has driven since.</summary>
    private float _pushedTime = float.NegativeInfinity;

    /// <summary>If it is let go now, it rolls back.</summary>
    public bool IsClimbing => Transform.Right.Y > Climb;

    /// <summary>A finger drives it back, or carries it there.</summary>
    public bool IsDrivenBack => _direction == Backward && (accelerate || isDragging);

    private bool IsPushed => Clock.Time - _pushedTime < (IsClimbing ? LongestPush : SecondsOfPush);

    /// <summary>On whatever looks like it, or on its driver.</summary>
    internal bool IsTouchedAt(Vector2 finger) => _touchArea.Contains(finger);

    public void StopDragCar()
    {
        if (isDragging)
            _dragSpring.LetGo(_chassis);
    }

    /// <summary>For a child who taps where it should hold: one ahead of the car drives it on for a moment.</summary>
    private void AnswerTap(Gesture tap)
    {
        if (_carSound is not { _startedEngine: true })
            return;
        var place = tap.PointAt();
        var isOnCar = IsTouchedAt(place);
        if (isOnCar && MathF.Abs(rb2d.Velocity.X) < Standing)
            this.Honk();
        else if (!isOnCar && place.X > rb2d.Position.X)
            _pushedTime = Clock.Time;
    }

    /// <summary>The next finger may be down before the last one is seen to lift.</summary>
    private void ChangeFinger()
    {
        if (!canDragCar || Touches.All is not [{ HasEnded: false, Finger: var finger }, ..] || finger == _finger)
            return;
        LetGo();
        _finger = finger;
    }

    private void StartDragCar()
    {
        if (isDragging || !canDragCar || GetMousePoint() is not { } finger || !IsTouchedAt(finger))
            return;
        _dragSpring.Take(finger, _chassis);
        _dragLastPos = rb2d.Position.X;
        accelerate = breaks = false;
        curSpeed = 0;
        WheelParticleControl(0, 0, DriveUnit.AllWheelDrive);
    }

    private bool DragCar()
    {
        if (!isDragging || GetMousePoint() is not { } finger)
            return false;
        _dragSpring.Pull(finger);
        var x = rb2d.Position.X;
        if (x != _dragLastPos)
            _direction = x > _dragLastPos ? Forward : Backward;
        _dragLastPos = x;
        _reactions.Fly(Driver);
        return true;
    }

    private static Vector2? GetMousePoint() => Camera.Main?.ToWorld(Touches.Position);

    private void UpdateCurrentTouch(float finger)
    {
        if (!canDragCar)
            return;
        const float half = Screen.Width / 2f;
        var fromMiddle = (finger - half) / half;
        var side = fromMiddle > 0 ? Forward : Backward;
        if (MathF.Abs(rb2d.Velocity.X) <= SlowEnoughToTurn || _direction == Undecided)
        {
            _direction = side;
            curSpeed = curSpeed * _direction > 0 ? curSpeed : 0;
        }
        currentTouchPosition = Calc.Clamp01(MathF.Abs(fromMiddle));
        if (fromMiddle != 0 && side == _direction)
            Accelerate();
        else if (fromMiddle != 0)
            Break();
        _reactions.ForgetBoredom();
    }

    private void Accelerate()
    {
        accelerate |= CheckWheelOnRoad();
        breaks = false;
        var most = currentTouchPosition * maxSpeed;
        curSpeed = Calc.Clamp(curSpeed + speedUp * _direction, -most, most);
        SetValueOnWheel(driveUnit, new WheelMotor(curSpeed, motorTorque));
    }

    /// <summary>Brakes that took hold stay on until the finger lifts.</summary>
    private void Break()
    {
        var isOnRoad = CheckWheelOnRoad();
        breaks |= isOnRoad;
        accelerate = false;
        curSpeed = 0;
        SetValueOnWheel(DriveUnit.AllWheelDrive, new WheelMotor(0, breakTorque));
        _reactions.Brake(Driver, isOnRoad);
    }

    private void SetValueOnWheel(DriveUnit unit, WheelMotor motor)
    {
        rb2d.Drag = 0;
        _chassis.Turn(unit, motor);
    }

    /// <summary>A finger that has taken something else doesn't drive any more either.</summary>
    private void UpdateMouseButtonUp()
    {
        if ((!Touches.IsDown || !isInteractive) && !IsPushed)
            LetGo();
    }

    private void LetGo()
    {
        if (!isPressedInCamera || !canDragCar)
            return;
        isPressedInCamera = accelerate = breaks = false;
        // Whichever way a carried car still swings: the next finger drives, and doesn't brake.
        if (isDragging)
            _direction = Undecided;
        StopDragCar();
        _chassis.RollFreely();
        rb2d.Drag = RollingDrag;
        _reactions.ForgetBoredom();
    }
}
