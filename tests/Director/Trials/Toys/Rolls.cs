using Stage;

namespace Director.Trials.Toys;

/// <summary>Turns as far as it is carried sideways.</summary>
internal sealed class Rolls : Component
{
    /// <summary>Radius of what rolls, in units of the world.</summary>
    internal float _radius;

    protected internal override void OnLateFrame() => Transform.Angle = -Transform.Position.X / _radius * Calc.ToDegrees;
}
