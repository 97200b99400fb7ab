namespace Playhouse.Games.Cars;

/// <summary>Hangs a car on the finger by a spring, where it levels out on stiff wheels. The car's object gets the joint for it.</summary>
internal sealed class DragSpring(Body car)
{
    // Swings of the spring in a second: with fewer it gives way more.
    private const float Frequency = 3;

    private const float StiffWheels = 25;

    // Harder, a finger below the road would press the car out of its wheels.
    private const float MaxPull = 2000;

    // How quickly a carried car levels out.
    private const float Leveling = 5;

    private static readonly Vector2 _fastest = (35, 20);

    private readonly TargetJoint _spring = car.SceneObject.Add(
        new TargetJoint { Enabled = false, Frequency = Frequency, MaxForce = MaxPull });

    private Suspension _suspension;

    public bool IsHolding => _spring.Enabled;

    public void Take(Vector2 finger, Chassis chassis)
    {
        _spring.Enabled = true;
        _spring.Anchor = car.Transform.ToLocal(finger);
        _suspension = chassis.Suspension;
        chassis.Suspension = _suspension with { Frequency = StiffWheels };
    }

    public void Pull(Vector2 finger)
    {
        _spring.Target = DragLimits.Keep(finger, held: car.Transform.ToWorld(_spring.Anchor), car.Get<Collider>()!.WorldBounds);
        car.AngularVelocity = 0;
        car.Angle = Calc.Lerp(car.Angle, 0, Clock.FrameTime * Leveling);
        LimitVelocity();
    }

    public void LetGo(Chassis chassis)
    {
        _spring.Enabled = false;
        chassis.Suspension = _suspension;
        LimitVelocity();
    }

    private void LimitVelocity() => car.Velocity = Vector2.Max(-_fastest, Vector2.Min(_fastest, car.Velocity));
}
