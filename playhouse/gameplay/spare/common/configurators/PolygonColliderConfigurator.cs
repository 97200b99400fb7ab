namespace Playhouse.Gameplay;

public sealed class PolygonColliderConfigurator : Component, IColliderConfigure<PolygonCollider>
{
    /// <summary>The collider to configure; by default that of its own object.</summary>
    internal PolygonCollider? _mainCollider;

    public PolygonCollider GetValue() => _mainCollider ??= Get<PolygonCollider>()!;

    public void SetColliderOffset(Vector2 offset) => GetValue().Offset = offset;
}
