namespace Playhouse.Games.ColoringBook;

/// <summary>
/// Leads a smooth line through the places where a finger is seen, one a frame. Each piece sets out as the one before arrived, and
/// arrives as if the finger went on along its bend.
/// </summary>
internal sealed class StrokeCurve(Vector2 start)
{
    /// <summary>Shortest way in pixels that tells a direction, since places are whole pixels.</summary>
    private const float ShortestWay = 3;

    /// <summary>A finger that turns by more draws a corner, and not a curve: a right angle stays one. In radians.</summary>
    private const float SharpestTurn = 75 * Calc.ToRadians;

    /// <summary>How far the line may run beside the curve, in pixels.</summary>
    private const float Tolerance = 0.1f;

    private readonly List<Vector2> _line = [];
    private Vector2 _end = start;

    /// <summary>The way to <see cref="_end"/> from the place before it.</summary>
    private Vector2 _lastWay;

    /// <summary>The direction in which the line arrived; zero before the first move.</summary>
    private Vector2 _heading;

    /// <summary>Where the first move ended. It waits for the next place, which tells how it bends.</summary>
    private Vector2? _waiting;

    /// <summary>The line on from its end, as points that are close enough together to be joined straight.</summary>
    public List<Vector2> GoTo(Vector2 at)
    {
        BeginLine();
        if (_waiting is { } first)
        {
            _waiting = null;
            var bend = Vector2.Distance(first, at) < ShortestWay ? 0 : BendBetween(first - _end, at - first);
            _heading = (first - _end).Turned(-bend);
            Bend(first, bend);
        }
        if (Vector2.Distance(_end, at) < ShortestWay)
            return _line;
        if (_heading == Vector2.Zero)
            _waiting = at;
        else
            Bend(at, BendBetween(_lastWay, at - _end));
        return _line;
    }

    /// <summary>The rest of the line, to where the finger lifted.</summary>
    public List<Vector2> End(Vector2 at)
    {
        BeginLine();
        if (_waiting is { } first)
            _line.Add(first);
        _line.Add(at);
        return _line;
    }

    private void BeginLine()
    {
        _line.Clear();
        _line.Add(_end);
    }

    /// <summary>By how much a line along both ways differs from either of them at its ends, in radians.</summary>
    private static float BendBetween(Vector2 before, Vector2 after)
    {
        var turn = Angle(before, after);
        // A short way is measured roughly, and mustn't bend a long one.
        return MathF.Abs(turn) > SharpestTurn ? 0 : turn * MathF.Min(before.Length, after.Length) / (before.Length + after.Length);
    }

    /// <param name="arrival">By how much the line's direction there differs from the straight way, in radians.</param>
    private void Bend(Vector2 to, float arrival)
    {
        var way = to - _end;
        var departure = Angle(way, _heading);
        if (MathF.Abs(departure) > SharpestTurn)
            departure = 0;
        _heading = way.Turned(arrival);
        AddCurve(_end + way.Turned(departure) * HandleOf(departure), to - _heading * HandleOf(arrival), to);
        (_end, _lastWay) = (to, way);
    }

    /// <summary>Length of a curve's handles as a share of the way, with which an even bend is an arc of a circle.</summary>
    private static float HandleOf(float bend) => 2 / (3 * (1 + MathF.Cos(bend)));

    private void AddCurve(Vector2 handle, Vector2 lastHandle, Vector2 to)
    {
        var from = _end;
        var bend = MathF.Max((from - handle * 2 + lastHandle).Length, (handle - lastHandle * 2 + to).Length);
        var pieces = 1 + (int)MathF.Sqrt(bend * 0.75f / Tolerance);
        for (var i = 1; i <= pieces; i++)
        {
            var there = (float)i / pieces;
            var left = 1 - there;
            var (start, end) = (from * left + handle * (3 * there), lastHandle * (3 * left) + to * there);
            _line.Add(start * (left * left) + end * (there * there));
        }
    }

    private static float Angle(Vector2 from, Vector2 to) => MathF.Atan2(Vector2.Cross(from, to), Vector2.Dot(from, to));
}
