/*
 * Draws the strand as a line between its two ends. BeginLine fills the list of points when the
 * strand is enabled; ShowStretched then moves them in each late frame, and gives back the length
 * by which OnLateFrame decides whether to let go.
 */
namespace Playhouse.Games.Cars;

// A slack strand is thick and even, a stretched one thin in its middle.
public sealed partial class GooSegment
{
    internal Material? _material;
    internal int _lineRendererPositions = 11;

    // How thick it is along its length, each of three keys.
    internal Curve _normalCurve = new((0, 1), (0.5f, 1), (1, 1));
    internal Curve _stretchedCurve = new((0, 1.6f), (0.5f, 0.6f), (1, 1.3f));
    internal Curve _stretchedConnectedCurve = new((0, 1.6f), (0.5f, 0.9f), (1, 0.7f));

    private const float Thinnest = 0.1f;

    private readonly Curve _currentCurve = new((0, 1), (0.5f, 1), (1, 1));
    private LineRenderer _lineRenderer = null!;

    private void BeginLine()
    {
        _lineRenderer ??= Get<LineRenderer>() ?? SceneObject.Add(new LineRenderer());
        (_lineRenderer.IsInWorld, _lineRenderer.Widths) = (true, _currentCurve);
        if (_material != null)
            _lineRenderer.Material = _material;
        // Its glow draws the same list, which is filled anew and never replaced.
        _lineRenderer.Points.Clear();
        _lineRenderer.Points.AddRange(Enumerable.Repeat(Transform.Position, _lineRendererPositions));
        ShowStretched();
    }

    /// <returns>Its length.</returns>
    private float ShowStretched()
    {
        var (start, end) = (_startStickTrigger.Transform.Position, _endStickTrigger.Transform.Position);
        var length = Vector3.Distance(start, end);
        // Is 0 up to a length of _width, then climbs towards 1: for a width of 1, a length of 2
        // gives 0.5 and one of 5 gives 0.8.
        var stretch = length < _width ? 0 : 1 - _width / length;
        var stretched = _isConnected ? _stretchedConnectedCurve : _stretchedCurve;
        // Both source curves need at least as many keys as _currentCurve, which has three.
        for (var i = 0; i < _currentCurve.Count; i++)
            _currentCurve[i] = Blend(_normalCurve[i], stretched[i], stretch);
        _lineRenderer.Width = Calc.Lerp(_width, Thinnest, stretch);
        // Dividing by one less than the count puts the last point right on the end: 11 points lie
        // a tenth apart. A single point would give 0 / 0.
        for (var i = 0; i < _lineRenderer.Points.Count; i++)
            _lineRenderer.Points[i] = Calc.Lerp(start, end, i / (_lineRenderer.Points.Count - 1f));
        return length;
    }

    private static CurveKey Blend(CurveKey from, CurveKey to, float share) => new(
        Calc.Lerp(from.Time, to.Time, share),
        Calc.Lerp(from.Value, to.Value, share),
        Calc.Lerp(from.In, to.In, share),
        Calc.Lerp(from.Out, to.Out, share));
}
