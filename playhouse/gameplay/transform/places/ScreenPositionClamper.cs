namespace Playhouse.Gameplay;

/// <summary>Tells where a background larger than the screen may go without showing its edges.</summary>
public sealed class ScreenPositionClamper : Component, IConditionalValueGetter<Vector3>, IMovementDataChanger<BoundsData>
{
    /// <summary>From the background's position to its middle.</summary>
    internal Vector2 _offset;
    /// <summary>The background; only its size counts.</summary>
    internal Bounds _boundSize;

    public Vector3 GetValue(Vector3 position)
    {
        var screen = ScreenBounds.GetScreenBounds();
        Vector2 lowerLeft = screen.Min, upperRight = screen.Max, reach = _boundSize.Extents;
        return Calc.Clamp(position, upperRight - reach - _offset, lowerLeft + reach - _offset);
    }

    public void ChangeData(BoundsData changedData) => _boundSize = changedData.BoundsExtents;
}
