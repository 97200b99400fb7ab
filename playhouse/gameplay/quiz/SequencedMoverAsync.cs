namespace Playhouse.Gameplay;

/// <summary>Moves something through several places, relative to its parent.</summary>
public sealed class SequencedMoverAsync : SequencedVisualizer, IResettableBehaviour
{
    private Vector2 _initPosition;
    private Tween? _wayBack;

    public void SetCurrentPositionAsInit() => _initPosition = Target.LocalPosition;

    /// <summary>Glides back to the place that it was last told to keep, at depth 0.</summary>
    public void ResetToDefault()
    {
        Stop();
        _wayBack?.Kill();
        _wayBack = Target.MoveLocalTo(_initPosition, _sequenceData.Duration);
    }

    protected override Tween Begin(Vector3 value, float seconds)
    {
        _wayBack?.Kill();
        var move = Target.MoveLocalTo(value, seconds);
        return _sequenceData.IsRelative ? move.Relative() : move;
    }
}
