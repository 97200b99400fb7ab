namespace Playhouse.Games.Boats;

/// <summary>Bends the line on its object like a fishing rod, up to a crown that goes where the palm's top is drawn.</summary>
public sealed class BendingTrunk : Component
{
    internal Transform _top = null!;
    internal Transform _crown = null!;

    /// <summary>The trunk grows towards it, and bends there.</summary>
    internal Transform _bend = null!;

    /// <summary>Where the crown is, seen from the top, at which a boat is tied.</summary>
    internal Vector2 _crownAboveTop;

    private const int Pieces = 14;

    private LineRenderer _line = null!;

    protected override void OnWake()
    {
        _line = Get<LineRenderer>()!;
        _line.Points = [.. new Vector3[Pieces + 1]];
        Bend();
    }

    protected override void OnLateFrame() => Bend();

    private void Bend()
    {
        _crown.Position = _top.Position + (Vector3)_crownAboveTop;
        Vector2 bend = Transform.ToLocal(_bend.Position);
        Vector2 end = Transform.ToLocal(_crown.Position);
        for (var i = 0; i <= Pieces; i++)
        {
            var share = (float)i / Pieces;
            _line.Points[i] = Calc.Lerp(bend * share, Calc.Lerp(bend, end, share), share);
        }
    }
}
