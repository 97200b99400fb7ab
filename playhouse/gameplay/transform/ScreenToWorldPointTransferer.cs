namespace Playhouse.Gameplay;

/// <summary>Makes of a pixel of the screen the point that the main camera sees there now.</summary>
public sealed class ScreenToWorldPointTransferer : Component, IValueTransferer<Vector2, Vector2>
{
    public Vector2 Transfer(Vector2 valueToTransfer) => ScreenBounds.MainCamera?.ToWorld(valueToTransfer) ?? valueToTransfer;
}
