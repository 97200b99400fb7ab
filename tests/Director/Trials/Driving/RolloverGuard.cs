using Stage;

namespace Director.Trials.Driving;

/// <summary>Turns a body back before it tips over, in the air too.</summary>
internal sealed class RolloverGuard : Component
{
    internal float _strength = 6;
    internal float _calm = 2;

    protected internal override void OnStep()
    {
        var body = Get<Body>()!;
        body.AddTorque(-body.Angle * _strength - body.AngularVelocity * _calm);
    }
}
