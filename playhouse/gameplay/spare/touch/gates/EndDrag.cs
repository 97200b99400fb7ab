namespace Playhouse.Gameplay;

/// <summary>Lets the ends of drags through that its filter permits.</summary>
public sealed class EndDrag : PointerGate, IEndDragBehaviour
{
    internal readonly SceneEvent<Vector2> _dragEnd = new();

    public void End(Vector2 position) => HandOn(position, _dragEnd);
}
