namespace Playhouse.Gameplay;

/// <summary>Gives a collider, and moves it on its object.</summary>
public interface IColliderConfigure<out T> : IValueGetter<T>
{
    void SetColliderOffset(Vector2 offset);
}
