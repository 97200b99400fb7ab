namespace Playhouse.Games.Boats;

/// <summary>A wheel on a level rail turns as far as it is taken along.</summary>
public sealed class RollingWheel : Component
{
    internal float _radius = 0.15f;

    private float _x;

    protected override void OnEnable() => _x = Transform.Position.X;

    protected override void OnLateFrame()
    {
        var x = Transform.Position.X;
        if (x == _x)
            return;
        Transform.Angle -= (x - _x) / _radius * Calc.ToDegrees;
        _x = x;
    }
}
