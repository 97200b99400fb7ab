namespace Playhouse.Games.Planes;

/// <summary>The ribbon that a plane draws behind it. Where the plane shrinks, it becomes thin.</summary>
public sealed class PlaneLineRenderer : Component
{
    internal Stroke? _lineRenderer;

    /// <summary>The full width of the ribbon, in units.</summary>
    internal float _pointWidthMultiplier = 1;

    /// <summary>The way in one frame, in units, from which on the plane was set down elsewhere, and draws no line to there.</summary>
    private const float Jump = 5;

    private float _initialWidthMultiplier;
    private Tween? _tweener;
    private Vector3 _place;

    protected override void OnWake() => _initialWidthMultiplier = _lineRenderer?.Width ?? 0;

    protected override void OnLateFrame()
    {
        if (Vector3.Distance(Transform.Position, _place) > Jump)
            (_lineRenderer as TrailRenderer)?.Clear();
        _place = Transform.Position;
    }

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
