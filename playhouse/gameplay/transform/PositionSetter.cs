/*
 * Writes a position straight to the transform, in local or world space as _local says, and can
 * bring back the one it had on waking.
 */
namespace Playhouse.Gameplay;

/// <summary>Puts its object somewhere at once.</summary>
public sealed class PositionSetter : Component, IPositionSetter, IResettableBehaviour
{
    internal Vector3 _targetPosition;

    /// <summary>Positions are relative to the parent.</summary>
    internal bool _local;

    private Vector2 _initPosition;

    /// <summary>
    /// _local has to be set before this runs: the stored numbers count in the space chosen then,
    /// and SetPosition writes them back in the space chosen at the reset.
    /// </summary>
    protected override void OnWake() => _initPosition = _local ? Transform.LocalPosition : Transform.Position;

    public void SetPosition(Vector2 position)
    {
        if (_local)
            Transform.LocalPosition = position;
        else
            Transform.Position = position;
    }

    public void SetTargetPosition() => SetPosition(_targetPosition);

    public void ResetToDefault() => SetPosition(_initPosition);
}
