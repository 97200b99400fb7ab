/*
 * Takes the position where a drag ended; EndDrag puts a filter before its listeners.
 */
namespace Playhouse.Gameplay;

public interface IEndDragBehaviour
{
    void End(Vector2 position);
}
