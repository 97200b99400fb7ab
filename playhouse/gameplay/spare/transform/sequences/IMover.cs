namespace Playhouse.Gameplay;

/// <summary>A movement in steps.</summary>
public interface IMover : IMovementBehaviour
{
    /// <summary>Adds the steps to the movement that has just begun.</summary>
    void Move();
}
