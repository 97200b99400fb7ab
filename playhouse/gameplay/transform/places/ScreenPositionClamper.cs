namespace Playhouse.Gameplay;

/// <summary>
/// Tells where a background larger than the screen may go without showing its edges, if it lies evenly around its position.
/// </summary>
public sealed class ScreenPositionClamper : Component, IConditionalValueGetter<Vector3>, IMovementDataChanger<BoundsData>
{
    /// <summary>What is seen of the background. Only its size counts.</summary>
    internal Bounds _boundSize;

    public Vector3 GetValue(Vector3 position)
    {
        var screen = ScreenBounds.GetScreenBounds();
        return Calc.Clamp(position, screen.Max - _boundSize.Extents, screen.Min + _boundSize.Extents);
    }

    public void ChangeData(BoundsData changedData) => _boundSize = changedData.BoundsExtents;
}
