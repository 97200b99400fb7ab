namespace Playhouse.Gameplay;

/// <summary>Lets the beginnings of drags through that its filter permits.</summary>
public sealed class BeginDrag : PointerGate, IBeginDragBehaviour
{
    internal readonly SceneEvent<Vector2> _dragBegin = new();

    public void Begin(Vector2 position) => HandOn(position, _dragBegin);
}
