namespace Playhouse.Gameplay;

/// <summary>The area around the origin inside which an object keeps coming round.</summary>
public class RepeatPositionData : Asset
{
    /// <summary>Half the width and height of the area; an axis with 0 has no limit.</summary>
    internal Vector2 _maxAxisDistance;

    /// <summary>The origin is the parent's, not that of the world.</summary>
    internal bool _isLocalPosition;

    public Vector2 MaxAxisDistance => _maxAxisDistance;

    public bool IsLocalPosition => _isLocalPosition;

    /// <summary>Drops the signs of distances that were worked out from the difference of two points.</summary>
    public void SetAbsolute() => _maxAxisDistance = (MathF.Abs(_maxAxisDistance.X), MathF.Abs(_maxAxisDistance.Y));
}
