namespace Playhouse.Gameplay;

public sealed class BoxColliderConfigurator : Component, IResizableColliderConfigure<BoxCollider>
{
    /// <summary>That of its own object when none is set.</summary>
    internal BoxCollider? _mainCollider;

    public BoxCollider GetValue() => _mainCollider ??= Get<BoxCollider>()!;

    public void SetColliderSize(Vector2 size) => GetValue().Size = size;

    public void SetColliderOffset(Vector2 offset) => GetValue().Offset = offset;
}
