namespace Playhouse.Games.Cars;

/// <summary>Draws the line on its object through some others, which move.</summary>
[HookOrder(1)] // Behind those who place the points.
internal sealed class BeltLine : Component
{
    internal Transform[] _points = [];

    private Line _line = null!;

    protected override void OnWake()
    {
        _line = Get<Line>()!;
        _line.Points = [.. _points.Select(static point => point.Position)];
        _line.IsInWorld = true;
    }

    protected override void OnLateFrame()
    {
        for (var i = 0; i < _points.Length; i++)
            _line.Points[i] = _points[i].Position;
    }
}
