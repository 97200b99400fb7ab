namespace Playhouse.Gameplay;

/// <summary>Brings something to a position: at once, smoothly, within bounds, or by handing it on.</summary>
public interface IPositionSetter
{
    void SetPosition(Vector2 position);
}
