namespace Playhouse.Games.Shapes;

/// <summary>Something that a finger drags. Positions are pixels of the picture.</summary>
public interface ITouchEntity
{
    void OnPointerDown(Vector2 position);

    void OnPointerUp(Vector2 position);

    void OnPointerDrag(Vector2 position);

    /// <summary>In place of <see cref="OnPointerUp"/>, when the finger was soon let go and only slipped a little.</summary>
    void OnPointerTap(Vector2 position) => OnPointerUp(position);
}
