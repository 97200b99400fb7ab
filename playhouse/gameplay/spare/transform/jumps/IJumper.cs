/*
 * Starts a jump without naming a target: Jumper reuses its last position, SimpleJump its ground.
 */
namespace Playhouse.Gameplay;

public interface IJumper
{
    void Jump();
}
