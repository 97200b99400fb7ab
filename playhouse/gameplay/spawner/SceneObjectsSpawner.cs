namespace Playhouse.Gameplay;

/// <summary>Spawns copies of templates in turn.</summary>
public sealed class SceneObjectsSpawner : SpawnerBehaviour
{
    internal BaseSpawnerData<Template> _spawnerData = null!;

    protected override IPooler<SceneObject> MakePooler() => new Pooler(_spawnerData.Objects, this);
}
