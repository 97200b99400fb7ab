namespace Playhouse.Games.Boats;

/// <summary>A line that stays taut between two things as they move apart.</summary>
internal sealed class TowRope : Component
{
    internal Transform _from = null!;
    internal Transform _to = null!;

    private List<Vector3> _points = null!;

    protected override void OnWake() => _points = Get<LineRenderer>()!.Points = [default, default];

    protected override void OnLateFrame()
    {
        _points[0] = _from.Position;
        _points[1] = _to.Position;
    }
}
