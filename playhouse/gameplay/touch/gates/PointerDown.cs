namespace Playhouse.Gameplay;

/// <summary>Lets the touches through that its filter permits.</summary>
public sealed class PointerDown : PointerGate, IPointDownBehaviour
{
    internal readonly SceneEvent<Vector2> _pointingDown = new();

    public void PointingDown(Vector2 position) => HandOn(position, _pointingDown);
}
