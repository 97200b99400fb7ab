namespace Playhouse.Gameplay;

/// <summary>Hands a point on as it is.</summary>
public sealed class DefaultVector2Transferer : Component, IValueTransferer<Vector2, Vector2>
{
    public Vector2 Transfer(Vector2 valueToTransfer) => valueToTransfer;
}
