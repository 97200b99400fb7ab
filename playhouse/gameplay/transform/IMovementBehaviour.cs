namespace Playhouse.Gameplay;

/// <summary>A movement that goes on until it is ended.</summary>
public interface IMovementBehaviour
{
    void Begin();

    void End();
}
