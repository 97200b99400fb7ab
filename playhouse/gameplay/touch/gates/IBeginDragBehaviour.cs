/*
 * Takes the position where a drag begins, which BeginDrag filters and converts.
 */
namespace Playhouse.Gameplay;

public interface IBeginDragBehaviour
{
    void Begin(Vector2 position);
}
