namespace Playhouse.Gameplay;

/// <summary>Keeps its target within an area around the place where it woke.</summary>
public sealed class SimpleBoundsPositionClamper
    : Component, IPositionSetter, IConditionalValueGetter<Vector3>, IMovementDataChanger<BoundsData>
{
    /// <summary>Null for its own object.</summary>
    internal Transform? _targetTransform;

    /// <summary>The way from the target to the middle of the area.</summary>
    internal Vector2 _offset;

    /// <summary>The area; its middle is set on waking.</summary>
    internal Bounds _boundSize;

    private Transform Target => _targetTransform ?? Transform;

    protected override void OnWake() => _boundSize.Center = (Vector2)Target.Position + _offset;

    public void SetPosition(Vector2 position) => Target.Position = GetValue(position);

    public Vector3 GetValue(Vector3 position) => Calc.Clamp(position, _boundSize.Min, _boundSize.Max);

    /// <summary>Another area, at a place of its own.</summary>
    public void ChangeData(BoundsData changedData) => _boundSize = changedData.BoundsExtents;
}
