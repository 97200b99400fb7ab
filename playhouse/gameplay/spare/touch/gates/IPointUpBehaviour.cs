/*
 * Takes the position of a lifted finger; PointerUp hands it on if its filter permits.
 */
namespace Playhouse.Gameplay;

public interface IPointUpBehaviour
{
    void PointingUp(Vector2 position);
}
