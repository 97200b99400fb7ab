namespace Playhouse.Games.Cooking;

/// <summary>The point that something turns to, and how fast.</summary>
public sealed class RotatorToTargetData : Asset
{
    /// <summary>Place in the world that is looked at.</summary>
    internal Vector3 _targetPosition;

    /// <summary>The share of the way that it turns in a second.</summary>
    internal float _speed;

    public Vector3 TargetPosition => _targetPosition;
    public float Speed => _speed;
}
