using System.Runtime.InteropServices;

namespace Stage;

/// <summary>
/// Builds the triangles of a band along points. At a corner the pieces before and behind it meet in one inner point, so that nothing shows
/// twice where the band is see-through, and the outer side is round.
/// </summary>
internal sealed class RibbonBuilder
{
    // The cosine of 15 degrees: a smaller turn needs no arc.
    private const float SlightTurn = 0.966f;

    // In widths. Points that are nearer to each other would only make it tremble.
    private const float MinDistance = 0.05f;

    private readonly RibbonMesh _mesh = new();
    private readonly List<RibbonPoint> _points = [];
    private Stroke _stroke = null!;

    public void Begin(Stroke stroke)
    {
        _stroke = stroke;
        _points.Clear();
    }

    public void Add(Vector3 place, float share = 0)
    {
        if (IsEndTooNear)
            _points.RemoveAt(_points.Count - 1);
        var way = _points.Count == 0 ? 0 : _points[^1].Way + Vector2.Distance(_points[^1].Place, place);
        _points.Add(new RibbonPoint(place, share, way));
    }

    /// <summary>Widths and colors follow the length.</summary>
    public void ShareByLength()
    {
        var length = _points.Count == 0 ? 0 : _points[^1].Way;
        if (length == 0)
            return;
        foreach (ref var point in CollectionsMarshal.AsSpan(_points))
            point = point with { Share = point.Way / length };
    }

    /// <param name="shift">Units by which a repeated picture is moved along.</param>
    public void Draw(Painter painter, in Matrix space, float shift = 0)
    {
        if (IsEndTooNear)
            DropLastButOne();
        if (_points.Count == 0)
            return;
        _mesh.Begin(_stroke, painter, space, _points[^1].Way, shift);
        DrawStart(_points[0], WayTo(1));
        for (var i = 1; i < _points.Count - 1; i++)
            DrawCorner(i);
        DrawEnd(_points[^1], WayTo(_points.Count - 1));
        _mesh.Flush();
    }

    /// <summary>The one ribbon serves all scenes: a stroke that it remembered would keep its whole scene alive.</summary>
    public void End()
    {
        _stroke = null!;
        _mesh.End();
    }

    private bool IsEndTooNear => _points.Count > 1 && _points[^1].Way - _points[^2].Way <= _stroke.Width * MinDistance;

    /// <summary>The end itself stays where it is.</summary>
    private void DropLastButOne()
    {
        _points.RemoveAt(_points.Count - 2);
        if (_points.Count > 1 && _points[^1].Place == _points[^2].Place)
            _points.RemoveAt(_points.Count - 1);
    }

    /// <summary>The direction from the point before; a dot lies level.</summary>
    private Vector2 WayTo(int index) =>
        index == 0 || index == _points.Count ? Vector2.Right : ((Vector2)(_points[index].Place - _points[index - 1].Place)).Normalized;

    private void DrawStart(in RibbonPoint point, Vector2 way)
    {
        _mesh.Start(CutAcross(point, way));
        if (!_stroke.HasRoundEnds)
            return;
        _mesh.AddArc(way.Perpendicular, 90, way, isLeft: true);
        _mesh.AddArc(-way, 90, way, isLeft: false);
    }

    private void DrawEnd(in RibbonPoint point, Vector2 way)
    {
        _mesh.Join(CutAcross(point, way));
        if (!_stroke.HasRoundEnds)
            return;
        _mesh.AddArc(-way.Perpendicular, 90, way, isLeft: false);
        _mesh.AddArc(way, 90, way, isLeft: true);
    }

    private RibbonSection CutAcross(in RibbonPoint point, Vector2 way) =>
        new(point, _stroke.HalfWidthAt(point.Share), way.Perpendicular, -way.Perpendicular);

    private void DrawCorner(int index)
    {
        var point = _points[index];
        Vector2 before = WayTo(index), behind = WayTo(index + 1);
        var half = _stroke.HalfWidthAt(point.Share);
        var cos = MathF.Min(1, Vector2.Dot(before, behind));

        // How far from the point the inner edges meet, in halves of the width, and the share of it for which there is room.
        var reach = MathF.Sqrt((1 - cos) / MathF.Max(1 + cos, 1e-6f));
        var fit = MathF.Min(1, RoomAt(index) / MathF.Max(reach * half, 1e-6f));
        if (cos > SlightTurn && fit == 1)
        {
            var left = (before.Perpendicular + behind.Perpendicular) / (1 + cos);
            _mesh.Join(new RibbonSection(point, half, left, -left));
            return;
        }

        var turn = Calc.SignedAngle(before, behind);
        var isLeft = turn > 0;
        Vector2 toInner = before.Perpendicular, toNextInner = behind.Perpendicular;
        if (!isLeft)
            (toInner, toNextInner) = (-toInner, -toNextInner);
        var meeting = (toInner - before * reach) * fit;
        var start = Beside(index, -1, reach * half * fit);
        var end = Beside(index, 1, reach * half * fit);

        _mesh.Join(Cut(start, toInner, -toInner, 1));
        _mesh.Start(Cut(start, toInner * fit, -toInner, fit));
        _mesh.Join(Cut(point, meeting, -toInner, fit));
        _mesh.AddArc(-toInner, turn, Vector2.Zero, isLeft: !isLeft);
        _mesh.Start(Cut(point, meeting, -toNextInner, fit));
        _mesh.Join(Cut(end, toNextInner * fit, -toNextInner, fit));
        _mesh.Start(Cut(end, toNextInner, -toNextInner, 1));

        RibbonSection Cut(in RibbonPoint middle, Vector2 inner, Vector2 outer, float depth) => isLeft
            ? new(middle, half, inner, outer) { LeftShare = depth }
            : new(middle, half, outer, inner) { RightShare = depth };
    }

    /// <summary>How far a corner may reach to both sides without meeting the next one.</summary>
    private float RoomAt(int index)
    {
        var before = _points[index].Way - _points[index - 1].Way;
        var behind = _points[index + 1].Way - _points[index].Way;
        return MathF.Min(index == 1 ? before : before / 2, index == _points.Count - 2 ? behind : behind / 2);
    }

    /// <summary>The point that lies so many units from another one, towards its neighbor.</summary>
    private RibbonPoint Beside(int index, int step, float distance)
    {
        RibbonPoint point = _points[index], neighbor = _points[index + step];
        return RibbonPoint.Between(point, neighbor, distance / MathF.Abs(neighbor.Way - point.Way));
    }
}
