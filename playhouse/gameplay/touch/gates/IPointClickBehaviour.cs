/*
 * Takes a click's position, which PointerClick hands on if its filter permits.
 */
namespace Playhouse.Gameplay;

public interface IPointClickBehaviour
{
    void ClickedOnPosition(Vector2 position);
}
