namespace Playhouse.Gameplay;

public sealed class PolygonColliderConfigurator : Component, IColliderConfigure<PolygonCollider>
{
    /// <summary>That of its own object when none is set.</summary>
    internal PolygonCollider? _mainCollider;

    public PolygonCollider GetValue() => _mainCollider ??= Get<PolygonCollider>()!;

    public void SetColliderOffset(Vector2 offset) => GetValue().Offset = offset;
}
