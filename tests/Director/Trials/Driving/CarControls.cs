/*
 * Turns the finger's side into motor speed for the car's wheel joints, and the car's speed into
 * the engine's pitch.
 */
using Stage;

namespace Director.Trials.Driving;

/// <summary>A finger on the right half of the picture drives on, one on the left half brakes and drives back.</summary>
internal sealed class CarControls : Component
{
    internal float _maxSpeed = 1500;
    internal float _torque = 300;
    internal float _pickUp = 30;
    internal SoundSource _engine = null!;

    private List<WheelJoint> _wheels = [];
    private float _speed;

    protected internal override void OnStart() => _wheels = SceneObject.GetAll<WheelJoint>();

    protected internal override void OnStep()
    {
        // Driving on, to the right, is the negative way.
        var way = Touches.Count == 0 ? 0 : Touches.Position.X > Screen.All.Width / 2 ? -1 : 1;
        // A change of way starts from 0: at -900, a finger on the left gives 30 in the next step.
        // From rest, 1500 takes 50 steps.
        _speed = way == 0 ? 0 : Calc.MoveTowards(_speed * way < 0 ? 0 : _speed, way * _maxSpeed, _pickUp);
        // Without a finger the motor is off, and the wheels roll freely.
        foreach (var wheel in _wheels)
            (wheel.UsesMotor, wheel.Motor) = (way != 0, new WheelMotor(_speed, _torque));
    }

    protected internal override void OnFrame()
    {
        var spin = MathF.Abs(Get<Body>()!.Velocity.X) / 15;
        _engine.Pitch = Calc.Lerp(_engine.Pitch, 0.7f + spin, Clock.FrameTime * 5);
    }
}
