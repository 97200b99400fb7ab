namespace Playhouse.Games.MagicSchool;

/// <summary>Keeps which parts of a closed path were drawn. Places are times on the path, which meet at its seam: 0 is 1.</summary>
internal sealed class PathCoverage
{
    /// <summary>A longer step went the short way, across the seam.</summary>
    private const float LongestStep = 0.5f;

    /// <summary>A share of the path.</summary>
    private const float Corner = 0.12f;

    /// <summary>Less than 1 by what many small sums may lose.</summary>
    private const float WholePath = 0.9999f;

    private readonly List<LineSegment> _segments = [];
    private readonly List<LinePoint> _points = [];
    private LineSegment? _segment;
    private DrawDirection _drawDirection;
    private DrawDirection _lastDrawDirection;
    private float _lastPathTime;

    /// <summary>Half the line's width, as a share of the path's length.</summary>
    public float LineRadiusTime { get; set; }

    public void ClearLines()
    {
        _segments.Clear();
        _segment = null;
    }

    public void BeginStroke(float time)
    {
        _drawDirection = _lastDrawDirection = DrawDirection.Unknown;
        _lastPathTime = time;
        _segment = Open(time);
    }

    /// <summary>Whether the stroke has only a corner to go to this time.</summary>
    public bool IsNear(float time)
    {
        var way = MathF.Abs(time - _lastPathTime);
        return MathF.Min(way, 1 - way) < Corner;
    }

    /// <summary>False when the stroke stands still.</summary>
    public bool GoOn(float time)
    {
        if (time == _lastPathTime)
            return false;
        _drawDirection = time > _lastPathTime ? DrawDirection.Clockwise : DrawDirection.CounterClockwise;
        if (MathF.Abs(time - _lastPathTime) > LongestStep)
        {
            var seam = time > _lastPathTime ? 0 : 1;
            Close(seam);
            _segment = Open(1 - seam);
            Close(time);
            _segment = Open(time);
        }
        else if (_drawDirection != _lastDrawDirection && _lastDrawDirection != DrawDirection.Unknown)
        {
            Close(_lastPathTime);
            _segment = Open(_lastPathTime);
            Close(time);
            _segment = Open(time);
        }
        _lastPathTime = time;
        _lastDrawDirection = _drawDirection;
        return true;
    }

    public void EndStroke()
    {
        if (_segment != null)
            Close(_lastPathTime);
        _segment = null;
    }

    /// <summary>The share of the path that is drawn, however often. Gaps narrower than the line count as drawn.</summary>
    public float GetDrawedLineLength()
    {
        _points.Clear();
        foreach (var segment in _segments)
        {
            if (!segment.isFormated)
                Widen(segment);
            // What reaches beyond the seam lies on the path's other end.
            for (var lap = -1; lap <= 1; lap++)
            {
                _points.Add(segment.StartPoint with { Value = segment.StartPoint.Value + lap });
                _points.Add(segment.EndPoint with { Value = segment.EndPoint.Value + lap });
            }
        }
        _points.Sort();

        var (total, open) = (0f, 0);
        for (var i = 0; i < _points.Count; i++)
        {
            if (open >= 1)
                total += Calc.Clamp01(_points[i].Value) - Calc.Clamp01(_points[i - 1].Value);
            open += _points[i].Type;
        }
        return total >= WholePath ? 1 : total - 2 * LineRadiusTime;
    }

    /// <summary>Takes a time to the path's seam that is as near to it as <paramref name="epsilon"/>.</summary>
    public static float FormatPathTime(float pathTime, float epsilon)
    {
        if (MathF.Abs(pathTime) <= epsilon)
            return 0;
        return MathF.Abs(pathTime - 1) <= epsilon ? 1 : pathTime;
    }

    /// <summary>A path shorter than its line is wide has no places of its own.</summary>
    public float FormatPointTime(float point) => LineRadiusTime switch
    {
        < 0 => 0,
        > 1 => 1,
        _ => point,
    };

    private static LineSegment Open(float time) => new() { StartPoint = new LinePoint(time, Type: 1) };

    private void Close(float time)
    {
        _segment!.EndPoint = new LinePoint(time, Type: -1);
        _segments.Add(_segment);
    }

    private void Widen(LineSegment segment)
    {
        var (start, end) = (segment.StartPoint.Value, segment.EndPoint.Value);
        var way = start < end ? 1 : -1;
        segment.StartPoint = new LinePoint(FormatPointTime(start - way * LineRadiusTime), way);
        segment.EndPoint = new LinePoint(FormatPointTime(end + way * LineRadiusTime), -way);
        segment.isFormated = true;
    }
}
