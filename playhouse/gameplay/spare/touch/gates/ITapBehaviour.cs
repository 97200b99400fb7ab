/*
 * Takes a tap without its position; SimpleTap asks its filter before raising its event.
 */
namespace Playhouse.Gameplay;

public interface ITapBehaviour
{
    void Tap();
}
