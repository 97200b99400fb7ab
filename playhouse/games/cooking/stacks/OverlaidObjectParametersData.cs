namespace Playhouse.Games.Cooking;

/// <summary>How much a pile grows with each piece.</summary>
public sealed class OverlaidObjectParametersData : Asset
{
    /// <summary>Offset from one piece to the next.</summary>
    internal Vector2 _additionalOffsetPosition;
    internal Vector2 _colliderAdditionalOffset;
    internal Vector2 _colliderAdditionalSize;

    public Vector2 AdditionalOffsetPosition => _additionalOffsetPosition;
    public Vector2 ColliderAdditionalOffset => _colliderAdditionalOffset;
    public Vector2 ColliderAdditionalSize => _colliderAdditionalSize;
}
