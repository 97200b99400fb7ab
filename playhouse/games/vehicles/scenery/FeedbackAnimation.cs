namespace Playhouse.Games.Vehicles;

/// <summary>Squashes and stretches something through a list of sizes.</summary>
public sealed class FeedbackAnimation : Component
{
    /// <summary>What changes its size, by default its own object.</summary>
    internal Transform? _targetTransform;
    internal Vector3[] _scalePoints = [];

    /// <summary>Whether it ends with the size that it had when it woke.</summary>
    internal bool _endWithStartScale;
    internal Curve _feedbackEaseCurve = Curve.Line((0, 0), (1, 1));
    internal float _feedbackDuration = 0.4f;

    private Vector3 _startScale;
    private Sequence? _feedbackSequence;

    private Transform Target => _targetTransform ?? Transform;

    protected override void OnWake() => _startScale = Target.Scale;

    protected override void OnDestroy() => _feedbackSequence?.Kill();

    public void PlayFeedback(Action? onComplete = null, Action? onStart = null)
    {
        onStart?.Invoke();
        _feedbackSequence?.Kill();
        Vector3[] scales = _endWithStartScale ? [.. _scalePoints, _startScale] : _scalePoints;
        _feedbackSequence = new Sequence();
        foreach (var scale in scales)
            _feedbackSequence.Append(Target.ScaleTo(scale, _feedbackDuration / scales.Length));
        _feedbackSequence.Ease(_feedbackEaseCurve).OnDone(onComplete);
    }
}
