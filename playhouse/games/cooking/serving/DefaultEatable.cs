/*
 * Answers CanEat from a flag, true until SetEatState changes it.
 */
namespace Playhouse.Games.Cooking;

public sealed class DefaultEatable : Component, IEatable
{
    internal bool _canEat = true;

    public bool CanEat() => _canEat;

    public void SetEatState(bool canEat) => _canEat = canEat;
}
