/*
 * Receives a collider, which TriggerExit announces before it asks its filters.
 */
namespace Playhouse.Gameplay;

public interface ITriggerExitBehaviour
{
    void Exit(Collider other);
}
