using System.Runtime.InteropServices;

namespace Playhouse.Gameplay;

/// <summary>Bends the line on its object through its points, wherever they move.</summary>
public sealed class CurvedLineRenderer : Component
{
    /// <summary>The line belongs to its object, of which the points are direct children, instead of the world.</summary>
    internal bool isLocal;

    /// <summary>Units between two points of the smooth line.</summary>
    internal float lineSegmentSize = 0.15f;
    internal bool isNeedToSmooth = true;

    /// <summary>The points that the line goes through; by default those on and below its object.</summary>
    internal CurvedLinePoint[] linePoints = [];

    private readonly List<Vector3> _positions = [];
    private readonly List<Vector3> _shownPositions = [];
    private LineRenderer _line = null!;

    protected override void OnWake() => _line = Get<LineRenderer>() ?? SceneObject.Add<LineRenderer>();

    protected override void OnLateFrame()
    {
        GetPoints();
        SetPointsToLine();
    }

    private void GetPoints()
    {
        if (linePoints.Length == 0 && SceneObject.GetBelow<CurvedLinePoint>() != null)
            linePoints = [.. SceneObject.GetAllBelow<CurvedLinePoint>()];
        _positions.Clear();
        foreach (var point in linePoints)
            if (!point.IsGone)
                _positions.Add(isLocal ? point.Transform.LocalPosition : point.Transform.Position);
    }

    private void SetPointsToLine()
    {
        var positions = CollectionsMarshal.AsSpan(_positions);
        if (positions.SequenceEqual(CollectionsMarshal.AsSpan(_shownPositions)))
            return;
        _shownPositions.Clear();
        _shownPositions.AddRange(positions);

        _line.IsInWorld = !isLocal;
        _line.Points.Clear();
        if (isNeedToSmooth)
            LineSmoother.SmoothLine(positions, lineSegmentSize, _line.Points);
        else
            _line.Points.AddRange(positions);
    }
}
