namespace Playhouse.Gameplay;

/// <summary>Keeps its target wholly on the screen.</summary>
public sealed class InScreenBoundsPositionClamper : Component, IPositionSetter, IConditionalValueGetter<Vector3>
{
    /// <summary>Null for its own object.</summary>
    internal Transform? _targetTransform;
    /// <summary>From the target to the middle of what is seen of it.</summary>
    internal Vector2 _offset;
    /// <summary>What is seen of the target; only its size counts.</summary>
    internal Bounds _boundSize;

    public void SetPosition(Vector2 position) => (_targetTransform ?? Transform).Position = GetValue(position);

    public Vector3 GetValue(Vector3 position)
    {
        var screen = ScreenBounds.GetScreenBounds();
        Vector2 lowerLeft = screen.Min, upperRight = screen.Max, reach = _boundSize.Extents;
        return Calc.Clamp(position, lowerLeft + reach - _offset, upperRight - reach - _offset);
    }
}
