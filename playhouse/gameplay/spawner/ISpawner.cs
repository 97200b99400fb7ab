/*
 * Hands a spawned object to the callback; IsSpawning tells whether that is still under way.
 */
namespace Playhouse.Gameplay;

public interface ISpawner<out T>
{
    bool IsSpawning();

    Task BeginSpawning(Action<T>? onInstantiatedObject);
}
