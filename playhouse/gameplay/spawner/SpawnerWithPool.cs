namespace Playhouse.Gameplay;

/// <summary>Spawns from a pool of the scene.</summary>
public sealed class SpawnerWithPool : SpawnerBehaviour
{
    internal IPooler<SceneObject> _poolBehaviour = null!;

    protected override IPooler<SceneObject> MakePooler() => _poolBehaviour;
}
