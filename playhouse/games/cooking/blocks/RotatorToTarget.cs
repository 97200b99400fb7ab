namespace Playhouse.Games.Cooking;

/// <summary>Turns the upper side of its object towards a point, a little with each call.</summary>
public sealed class RotatorToTarget : Component
{
    internal RotatorToTargetData _targetData = null!;
    internal Transform _selfTransform = null!;

    /// <summary>Turns a little further. Call it in every frame.</summary>
    public void Rotate()
    {
        var way = _targetData.TargetPosition - _selfTransform.Position;
        var upright = Quaternion.AboutZ(MathF.Atan2(way.Y, way.X) * Calc.ToDegrees - 90);
        _selfTransform.Rotation = Quaternion.Slerp(_selfTransform.Rotation, upright, _targetData.Speed * Clock.FrameTime);
    }
}
