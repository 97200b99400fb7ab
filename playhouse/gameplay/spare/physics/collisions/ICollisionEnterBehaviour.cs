/*
 * Receives a contact, which CollisionEnter passes on only if its filters permit.
 */
namespace Playhouse.Gameplay;

public interface ICollisionEnterBehaviour
{
    void Enter(Contact collision);
}
