namespace Playhouse.Gameplay;

/// <summary>Turns a wheel by the way that it is taken along a level rail.</summary>
public sealed class RollingWheel : Component
{
    internal float _radius;

    private float _x;

    protected override void OnEnable() => _x = Transform.Position.X;

    protected override void OnLateFrame()
    {
        var x = Transform.Position.X;
        if (x == _x)
            return;
        // On a vehicle that faces left it is mirrored.
        var side = Transform.Parent is { } vehicle ? MathF.Sign(vehicle.DirectionToWorld(Vector3.Right).X) : 1;
        Transform.Angle -= side * (x - _x) / _radius * Calc.ToDegrees;
        _x = x;
    }
}
