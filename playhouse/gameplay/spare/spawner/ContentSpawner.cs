namespace Playhouse.Gameplay;

/// <summary>Spawns copies of templates in turn, each once its drawings are loaded.</summary>
public sealed class ContentSpawner : SpawnerBehaviour
{
    internal BaseSpawnerData<string> _spawnerData = null!;

    protected override IPooler<SceneObject> MakePooler() => new ContentPooler(_spawnerData.Objects, this);
}
