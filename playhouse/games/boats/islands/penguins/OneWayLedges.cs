namespace Playhouse.Games.Boats;

/// <summary>
/// Lets its object land on ledges from above. From below and from the side it passes in front of them, and always in front of walls.
/// </summary>
public sealed class OneWayLedges : Component
{
    /// <summary>The ground of an island, with its walls.</summary>
    internal Collider[] _walls = [];
    internal Collider[] _ledges = [];

    /// <summary>How far it may have sunk into a ledge that carries it, in units.</summary>
    private const float Tolerance = 0.08f;

    private Collider _collider = null!;
    private JointDrag _drag = null!;
    private bool[] _carries = [];

    protected override void OnWake()
    {
        _collider = Get<Collider>()!;
        _drag = Get<JointDrag>()!;
        _carries = new bool[_ledges.Length];
        foreach (var other in (Collider[])[.. _walls, .. _ledges])
            _collider.Ignore(other);
    }

    protected override void OnStep()
    {
        if (_drag.rigid is not { Kind: BodyKind.Dynamic })
            return;
        var foot = _collider.WorldBounds.Min.Y + Tolerance;
        for (var i = 0; i < _ledges.Length; i++)
        {
            var carries = !_drag.IsTouching && foot > _ledges[i].WorldBounds.Max.Y;
            if (carries == _carries[i])
                continue;
            _carries[i] = carries;
            if (carries)
                _collider.StopIgnoring(_ledges[i]);
            else
                _collider.Ignore(_ledges[i]);
        }
    }
}
