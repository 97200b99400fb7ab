/*
 * Chooses between two moments, entering and leaving.
 */
namespace Playhouse.Games.Boats;

public enum DestroyEvent
{
    /// <summary>
    /// Being zero, it is what an unset field holds.
    /// </summary>
    OnEnter = 0,
    OnExit = 1,
}
