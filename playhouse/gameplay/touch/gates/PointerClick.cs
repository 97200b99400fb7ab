namespace Playhouse.Gameplay;

/// <summary>Lets the clicks through that its filter permits.</summary>
public sealed class PointerClick : PointerGate, IPointClickBehaviour
{
    internal readonly SceneEvent<Vector2> _onClickedOnPosition = new();

    public void ClickedOnPosition(Vector2 position) => HandOn(position, _onClickedOnPosition);
}
