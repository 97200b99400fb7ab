namespace Playhouse.Gameplay;

/// <summary>Takes one object after another from a pool.</summary>
public class Spawner<T>(IPooler<T> pooler) : ISpawner<T>
{
    private bool _isSpawning;

    protected IPooler<T> Pooler { get; } = pooler;

    public bool IsSpawning() => _isSpawning;

    /// <summary>Ends without a call when the pool gives none.</summary>
    public async Task BeginSpawning(Action<T>? onInstantiatedObject)
    {
        _isSpawning = true;
        try
        {
            if (await Pooler.Get() is { } next)
                onInstantiatedObject?.Invoke(next);
        }
        finally
        {
            _isSpawning = false;
        }
    }
}
