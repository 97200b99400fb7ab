namespace Playhouse.Games.Boats;

/// <summary>The rope that holds the boat at an open island, with a sag in its middle.</summary>
public sealed class IslandRope : Component
{
    /// <summary>Nothing is tied to it when it is null.</summary>
    internal Transform? target { get => field.Alive(); set; }

    /// <summary>The points of its line.</summary>
    internal int _count = 5;

    /// <summary>How far its middle hangs down.</summary>
    internal float _offset = -0.5f;

    private LineRenderer _rope = null!;

    protected override void OnWake()
    {
        _rope = Get<LineRenderer>()!;
        _rope.Points = [.. new Vector3[_count]];
        _rope.IsInWorld = true;
        _rope.Enabled = false;
    }

    protected override void OnLateFrame()
    {
        _rope.Enabled = target != null;
        if (target is not { } end)
            return;
        var (from, to) = (Transform.Position, end.Position);
        var middle = new Vector3((from.X + to.X) / 2, (from.Y + to.Y) / 2 + _offset, from.Z);
        for (var i = 0; i < _count; i++)
        {
            var share = i / (_count - 1f);
            _rope.Points[i] = Calc.Lerp(Calc.Lerp(from, middle, share), Calc.Lerp(middle, to, share), share);
        }
    }
}
