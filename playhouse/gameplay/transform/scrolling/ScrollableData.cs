namespace Playhouse.Gameplay;

/// <summary>Which ways something scrolls, and how far.</summary>
public class ScrollableData : Asset
{
    internal bool _isHorizontal;
    internal bool _isVertical;

    /// <summary>Units of the object for each unit of the pointer: against it, as a camera does, or with it when negative.</summary>
    internal float _dragMultiplier;

    public bool IsHorizontal => _isHorizontal;

    public bool IsVertical => _isVertical;

    public float DragMultiplier => _dragMultiplier;

    /// <summary>Takes only the coordinates that may change.</summary>
    public Vector3 GetCurrentDirectionValues(Vector3 current, Vector3 changed) =>
        (_isHorizontal ? changed.X : current.X, _isVertical ? changed.Y : current.Y, current.Z);
}
