namespace Playhouse.Gameplay;

/// <summary>Is told where a finger came down and where it left, in pixels of the screen.</summary>
public interface ISwipeBehaviour
{
    void BeginSwipe(Vector2 position);

    void EndSwipe(Vector2 position);
}
