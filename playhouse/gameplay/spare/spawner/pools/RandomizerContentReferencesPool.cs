/*
 * Pools copies of keyed templates, with a randomizer choosing the next one, and raises an event on
 * a return.
 */
namespace Playhouse.Gameplay;

public sealed class RandomizerContentReferencesPool : PoolBehaviour
{
    internal BaseSpawnerData<string> _spawnerData = null!;
    internal IRandomizer _randomizer = null!;
    internal readonly SceneEvent _onObjectReturnedPool = new();

    /// <summary>
    /// The pool is the owner, so once it is gone no copies are made.
    /// </summary>
    protected override IPooler<SceneObject> MakePooler() => new RandomizerContentPooler(_spawnerData.Objects, _randomizer, this);

    protected override void OnReturned() => _onObjectReturnedPool.Raise();
}
