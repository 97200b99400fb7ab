namespace Playhouse.Gameplay;

/// <summary>Tells where a background larger than the screen may go without showing its edges, if it lies evenly around its position.</summary>
public sealed class ScreenPositionClamper : Component, IConditionalValueGetter<Vector3>, IMovementDataChanger<BoundsData>
{
    /// <summary>The background; null for its own object.</summary>
    internal Transform? _targetTransform;
    /// <summary>From the background's position to the middle of its box. It changes no limits.</summary>
    internal Vector2 _offset;
    /// <summary>What is seen of the background. Only its size counts; its middle is set on waking.</summary>
    internal Bounds _boundSize;

    protected override void OnWake() => _boundSize.Center = (Vector2)(_targetTransform ?? Transform).Position + _offset;

    public Vector3 GetValue(Vector3 position)
    {
        var screen = ScreenBounds.GetScreenBounds();
        return Calc.Clamp(position, screen.Max - _boundSize.Extents, screen.Min + _boundSize.Extents);
    }

    public void ChangeData(BoundsData changedData) => _boundSize = changedData.BoundsExtents;
}
