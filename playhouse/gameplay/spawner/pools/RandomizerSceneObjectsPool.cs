/*
 * Shares one pool whose randomizer picks the template to copy when no returned object waits.
 */
namespace Playhouse.Gameplay;

public sealed class RandomizerSceneObjectsPool : PoolBehaviour
{
    internal BaseSpawnerData<Template> _spawnerData = null!;
    internal IRandomizer _randomizer = null!;
    internal readonly SceneEvent _onObjectReturnedPool = new();

    protected override IPooler<SceneObject> MakePooler() => new RandomizerPooler(_spawnerData.Objects, _randomizer, this);

    /// <summary>
    /// Listeners run once the object is back and can be taken again.
    /// </summary>
    protected override void OnReturned() => _onObjectReturnedPool.Raise();
}
