namespace Playhouse.Games.Cars;

// The finger as a pedal.
public sealed partial class CarWheel
{
    // The motor turns to the left for a car that goes to the right.
    private const int Forward = -1;
    private const int Backward = 1;

    // While the car is slower, the finger may choose another way.
    private const float SlowEnoughToTurn = 4;
    private const float RollingDrag = 0.5f;

    // What a tap at the green button is worth: without it the car would hardly stir.
    private const float SecondsOfPush = 1;

    private int _direction = Forward;
    private float _tmpMaxSpeed = 2000;
    private float _pushEnd;

    private bool IsPushed => Clock.Time < _pushEnd;

    /// <summary>Drives on for a moment, even if the finger lifts at once.</summary>
    internal void Push() => _pushEnd = Clock.Time + SecondsOfPush;

    private void UpdateCurrentTouch(float finger)
    {
        if (!canDragCar)
            return;
        const float half = Screen.Width / 2f;
        var fromMiddle = (finger - half) / half;
        var side = fromMiddle > 0 ? Forward : Backward;
        if (MathF.Abs(rb2d.Velocity.X) <= SlowEnoughToTurn)
        {
            _direction = side;
            curSpeed = curSpeed * _direction > 0 ? curSpeed : 0;
        }
        currentTouchPosition = Calc.Clamp01(MathF.Abs(fromMiddle));
        _tmpMaxSpeed = currentTouchPosition * maxSpeed;
        if (fromMiddle != 0 && side == _direction)
            Accelerate();
        else if (fromMiddle != 0)
            Break();
        _timeWaiting = Clock.Time;
    }

    private void Accelerate()
    {
        accelerate |= CheckWheelOnRoad();
        breaks = false;
        curSpeed = Calc.Clamp(curSpeed + speedUp * _direction, -_tmpMaxSpeed, _tmpMaxSpeed);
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
        ShowBraking(isOnRoad);
    }

    private void SetValueOnWheel(DriveUnit unit, WheelMotor motor)
    {
        rb2d.Drag = 0;
        foreach (var wheel in wheels)
        {
            wheel.UsesMotor = unit == DriveUnit.AllWheelDrive || wheel == _headWheel;
            if (wheel.UsesMotor)
                wheel.Motor = motor;
        }
    }

    /// <summary>A finger that has taken something else doesn't drive any more either.</summary>
    private void UpdateMouseButtonUp()
    {
        if ((Touches.IsDown && isInteractive) || IsPushed || !isPressedInCamera || !canDragCar)
            return;
        isPressedInCamera = accelerate = breaks = false;
        StopDragCar();
        foreach (var wheel in wheels)
            wheel.UsesMotor = false;
        rb2d.Drag = RollingDrag;
        _timeWaiting = Clock.Time;
    }
}
