namespace Playhouse.Gameplay;

/// <summary>Lets the steps of drags through that its filter permits.</summary>
public sealed class Drag : PointerGate, IDragBehaviour
{
    internal readonly SceneEvent<Vector2> _dragging = new();

    public void Dragging(Vector2 position) => HandOn(position, _dragging);
}
