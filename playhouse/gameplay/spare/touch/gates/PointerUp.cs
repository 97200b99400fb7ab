namespace Playhouse.Gameplay;

/// <summary>Lets the lifted fingers through that its filter permits.</summary>
public sealed class PointerUp : PointerGate, IPointUpBehaviour
{
    internal readonly SceneEvent<Vector2> _pointingDown = new();

    public void PointingUp(Vector2 position) => HandOn(position, _pointingDown);
}
