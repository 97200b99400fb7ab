/*
 * Hands a component new data to work with, as ScreenPositionClamper takes a BoundsData.
 */
namespace Playhouse.Gameplay;

public interface IMovementDataChanger<in T>
{
    void ChangeData(T changedData);
}
