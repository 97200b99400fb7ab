namespace Playhouse.Gameplay;

/// <summary>Tells where its target is when asked.</summary>
public sealed class TransformPositionPointDispatcher : Component
{
    /// <summary>Null for its own object.</summary>
    internal Transform? _selfTransform;
    internal readonly SceneEvent<Vector2> _pointDispatched = new();

    public void DispatchPoint() => _pointDispatched.Raise((_selfTransform ?? Transform).Position);
}
