namespace Playhouse.Shell;

/// <summary>Marks what a pool has made.</summary>
public sealed class PooledObject : Component
{
    internal SimpleObjectPool pool = null!;
}
