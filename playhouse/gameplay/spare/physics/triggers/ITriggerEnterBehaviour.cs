/*
 * Receives a collider, which TriggerEnter announces before it asks its filters.
 */
namespace Playhouse.Gameplay;

public interface ITriggerEnterBehaviour
{
    void Enter(Collider other);
}
