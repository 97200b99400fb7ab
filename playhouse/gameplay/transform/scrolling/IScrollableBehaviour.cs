namespace Playhouse.Gameplay;

/// <summary>Follows a pointer from its first position to its last.</summary>
public interface IScrollableBehaviour
{
    void BeginScroll(Vector2 position);

    void Scroll(Vector2 position);

    void EndScroll(Vector2 position);
}
