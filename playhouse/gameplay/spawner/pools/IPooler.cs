namespace Playhouse.Gameplay;

/// <summary>Hands out objects and takes them back.</summary>
public interface IPooler<T> : IDisposable
{
    /// <summary>The next object, perhaps after its drawings have been loaded; none when the pool has run out or is gone.</summary>
    Task<T?> Get();

    void Return(T item);
}
