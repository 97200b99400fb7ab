namespace Playhouse.Gameplay;

/// <summary>Turns an object through a list of angles, always the shorter way.</summary>
public sealed class SequencedRotator : Component, IResettableBehaviour
{
    /// <summary>Whether it is relative doesn't count here.</summary>
    internal SequenceData _sequenceData = null!;

    /// <summary>Its own object when none is set.</summary>
    internal Transform? _selfTransform;
    internal readonly SceneEvent _rotated = new();

    private Sequence? _rotateSequence;
    private Vector3? _initialRotate;

    private Transform Target => _selfTransform ?? Transform;

    protected override void OnWake() => _initialRotate = Target.LocalAngles;

    public void BeginRotate()
    {
        _rotateSequence?.Kill();
        _rotateSequence = new Sequence().Ease(_sequenceData.EaseType).Loops(_sequenceData.LoopsCount, _sequenceData.LoopingType)
            .BoundTo(this).OnDone(_rotated.Raise);
        foreach (var angles in _sequenceData.Vector3Values)
            _rotateSequence.Append(Target.TurnLocalTo(angles, _sequenceData.Duration / _sequenceData.Vector3Values.Count));
    }

    /// <summary>Leaves the object as it is turned.</summary>
    public void EndRotate() => _rotateSequence?.Kill();

    public void ResetToDefault()
    {
        _rotateSequence?.Kill();
        if (_initialRotate is { } angles)
            Target.LocalAngles = angles;
    }
}
