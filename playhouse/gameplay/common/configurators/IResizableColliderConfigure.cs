/*
 * Adds a settable size to colliders that can already be handed out and offset.
 */
namespace Playhouse.Gameplay;

public interface IResizableColliderConfigure<out T> : IColliderConfigure<T>
{
    void SetColliderSize(Vector2 size);
}
