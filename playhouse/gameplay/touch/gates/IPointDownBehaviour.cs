/*
 * Takes a touch's position, which PointerDown hands on if its filter permits.
 */
namespace Playhouse.Gameplay;

public interface IPointDownBehaviour
{
    void PointingDown(Vector2 position);
}
