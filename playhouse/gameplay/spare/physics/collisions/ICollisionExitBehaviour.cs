/*
 * Receives a contact, which CollisionExit passes on only if its filters permit.
 */
namespace Playhouse.Gameplay;

public interface ICollisionExitBehaviour
{
    void Exit(Contact collision);
}
