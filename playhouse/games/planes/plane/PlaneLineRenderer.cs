namespace Playhouse.Games.Planes;

/// <summary>The ribbon that a plane draws behind it. Where the plane shrinks, it becomes thin.</summary>
public sealed class PlaneLineRenderer : Component
{
    internal Stroke? _lineRenderer;

    /// <summary>Of its full width.</summary>
    internal float _pointWidthMultiplier = 1;

    private float _initialWidthMultiplier;
    private Tween? _tweener;

    protected override void OnWake() => _initialWidthMultiplier = _lineRenderer?.Width ?? 0;

    protected override void OnDisable() => _tweener?.Kill();

    public void IncreaseLineRenderer() => _lineRenderer?.Width = _pointWidthMultiplier;

    public void TweenWidth(float scale, float duration)
    {
        _tweener?.Kill();
        _tweener = _lineRenderer?.WidthTo(scale, duration);
    }

    public void TweenResetWidth(float duration) => TweenWidth(_initialWidthMultiplier, duration);

    public void ResetLineRenderer()
    {
        _tweener?.Kill();
        _lineRenderer?.Width = _initialWidthMultiplier;
    }
}
