/*
 * Takes a drag's steps, which Draggable repeats even while the finger rests.
 */
namespace Playhouse.Gameplay;

public interface IDragBehaviour
{
    void Dragging(Vector2 position);
}
