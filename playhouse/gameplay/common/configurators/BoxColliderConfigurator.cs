namespace Playhouse.Gameplay;

public sealed class BoxColliderConfigurator : Component, IResizableColliderConfigure<BoxCollider>
{
    /// <summary>The collider to configure; by default that of its own object.</summary>
    internal BoxCollider? _mainCollider;

    public BoxCollider GetValue() => _mainCollider ??= Get<BoxCollider>()!;

    public void SetColliderSize(Vector2 size) => GetValue().Size = size;

    public void SetColliderOffset(Vector2 offset) => GetValue().Offset = offset;
}
