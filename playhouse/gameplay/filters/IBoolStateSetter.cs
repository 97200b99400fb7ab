/*
 * Lets a caller switch something on or off without knowing its type.
 */
namespace Playhouse.Gameplay;

public interface IBoolStateSetter
{
    void SetState(bool state);
}
