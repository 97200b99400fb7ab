namespace Playhouse.Gameplay;

/// <summary>Takes an object through a list of scales, so that it bounces or beats.</summary>
public class BounceScaler : Component, ISmoothScalingBehaviour, IResettableBehaviour
{
    /// <summary>Its own object when none is set.</summary>
    internal Transform? _selfTransform;
    internal ScaleData _scaleData = null!;
    internal readonly SceneEvent _onScaleComplete = new();

    private Sequence? _scaleSequence;
    private Vector2? _initScale;

    /// <summary>The transform that is scaled.</summary>
    internal Transform Target => _selfTransform ?? Transform;

    protected override void OnWake() => _initScale = Target.Scale;

    /// <summary>Leaves the scale where it is.</summary>
    public virtual void EndScaling() => _scaleSequence?.Kill();

    public virtual void SetScale()
    {
        _scaleSequence?.Kill();
        _scaleSequence = new Sequence().Ease(_scaleData.EaseType).Loops(_scaleData.LoopCount, _scaleData.LoopType)
            .BoundTo(this).OnDone(_onScaleComplete.Raise);
        if (_scaleData.IsRelative)
            _scaleSequence.Relative();
        foreach (var scale in _scaleData.Scales)
            _scaleSequence.Append(Target.ScaleTo(scale, _scaleData.Duration / _scaleData.Scales.Count));
    }

    public virtual void ResetToDefault()
    {
        _scaleSequence?.Kill();
        if (_initScale is { } scale)
            Target.Scale = scale;
    }
}
