namespace Playhouse.Gameplay;

/// <summary>Keeps its target wholly on the screen, as if its picture lay evenly around it.</summary>
public sealed class InScreenBoundsPositionClamper : Component, IPositionSetter, IConditionalValueGetter<Vector3>
{
    /// <summary>Null for its own object.</summary>
    internal Transform? _targetTransform;

    /// <summary>What is seen of the target. Only its size counts.</summary>
    internal Bounds _boundSize;

    private Transform Target => _targetTransform ?? Transform;

    public void SetPosition(Vector2 position) => Target.Position = GetValue(position);

    public Vector3 GetValue(Vector3 position)
    {
        var screen = ScreenBounds.GetScreenBounds();
        return Calc.Clamp(position, screen.Min + _boundSize.Extents, screen.Max - _boundSize.Extents);
    }
}
