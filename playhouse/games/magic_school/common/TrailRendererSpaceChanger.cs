namespace Playhouse.Games.MagicSchool;

/// <summary>
/// A trail that moves along with what carries its object: it marks where the followed thing was beside it. While that rests, the trail
/// shrinks from its old end.
/// </summary>
public sealed class TrailRendererSpaceChanger : Component
{
    internal Transform objToFollow = null!;
    internal LineRenderer _myLine = null!;
    internal float distIncrement = 0.1f;
    internal bool _limitTrailLength;
    internal int _maxPositions = 10;

    private Vector3 _lastPosition;
    private int _cacheValue;

    protected override void OnStart()
    {
        _myLine.IsInWorld = false;
        Reset();
    }

    protected override void OnFrame()
    {
        var position = objToFollow.LocalPosition;
        if (Vector3.Distance(position, _lastPosition) > distIncrement)
        {
            AddPoint(position);
        }
        else if (_cacheValue > 0)
        {
            _cacheValue = (int)Calc.Lerp(_cacheValue, 0, Clock.FrameTime);
            TruncatePositions(_cacheValue);
        }
    }

    public void Reset()
    {
        _myLine.Points.Clear();
        AddPoint(objToFollow.LocalPosition);
    }

    public void AddPoint(Vector3 position)
    {
        _myLine.Points.Add(position);
        if (_limitTrailLength)
            TruncatePositions(_maxPositions);
        _lastPosition = position;
        _cacheValue = _myLine.Points.Count;
    }

    /// <summary>Keeps the newest points.</summary>
    public void TruncatePositions(int newLength) => _myLine.Points.RemoveRange(0, Math.Max(0, _myLine.Points.Count - newLength));
}
