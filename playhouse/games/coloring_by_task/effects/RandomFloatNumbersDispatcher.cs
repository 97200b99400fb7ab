/*
 * Picks one number from the pool per call and raises it to listeners, which apply it themselves.
 */
namespace Playhouse.Games.ColoringByTask;

/// <summary>Hands out any of some numbers.</summary>
internal sealed class RandomFloatNumbersDispatcher : Component
{
    internal PoolFloatNumbersData _pool = null!;
    internal readonly SceneEvent<float> _randomInvoked = new();

    public void SetRandomNumber() => _randomInvoked.Raise(Chance.Pick(_pool.FloatsArray));
}
