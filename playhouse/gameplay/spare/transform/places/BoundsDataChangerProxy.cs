/*
 * Passes each value straight to ChangeData and keeps none, so _screenBoundsPosition must be set
 * before SetValue is called.
 */
namespace Playhouse.Gameplay;

/// <summary>Hands new bounds to a clamper.</summary>
public sealed class BoundsDataChangerProxy : Component, IValueSetter<BoundsData>
{
    internal IMovementDataChanger<BoundsData> _screenBoundsPosition = null!;

    public void SetValue(BoundsData value) => _screenBoundsPosition.ChangeData(value);
}
