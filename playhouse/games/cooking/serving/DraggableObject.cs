/*
 * Holds the flag that Dish sets in PickUp and clears in End.
 */
namespace Playhouse.Games.Cooking;

public sealed class DraggableObject : Component, IDraggable
{
    internal bool _isDragging;

    public bool IsDragging() => _isDragging;

    public void SetIsDraggingState(bool isDragging) => _isDragging = isDragging;
}
