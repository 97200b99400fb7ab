namespace Playhouse.Games.Boats;

/// <summary>A rope of weights and rods on which something hangs from its object. It hangs still until it may swing.</summary>
public sealed class HangingRope : Component
{
    /// <summary>Tied to it by its own origin, and a child of the same object.</summary>
    internal Body _load = null!;
    internal float _length = 1.8f;
    internal int _rods = 4;

    /// <summary>Much lighter ones stretch under their load.</summary>
    private const float KnotMass = 0.25f;

    private Body[] _knots = [];
    private LineRenderer _line = null!;

    protected override void OnWake()
    {
        _knots = [.. Enumerable.Range(0, _rods).Select(MakeKnot), _load];
        for (var i = 1; i < _knots.Length; i++)
            _knots[i].SceneObject.Add(new SpringJoint { Connected = _knots[i - 1], Distance = _length / _rods, Frequency = 0 });
        _line = Get<LineRenderer>()!;
        _line.Points = [.. new Vector3[_knots.Length]];
        Rest();
    }

    protected override void OnLateFrame()
    {
        for (var i = 0; i < _knots.Length; i++)
            _line.Points[i] = _knots[i].Transform.LocalPosition;
    }

    public void Swing()
    {
        foreach (var knot in _knots)
            knot.Enabled = true;
    }

    public void Rest()
    {
        for (var i = 0; i < _knots.Length; i++)
        {
            _knots[i].Enabled = false;
            _knots[i].Transform.LocalPosition = (0, -i * _length / _rods);
            _knots[i].Transform.LocalRotation = Quaternion.Identity;
        }
    }

    /// <summary>The first one is the nail.</summary>
    private Body MakeKnot(int i) => SceneObject.Add($"Knot {i}", at: (0, -i * _length / _rods), new Body
    {
        Kind = i == 0 ? BodyKind.Static : BodyKind.Dynamic,
        Mass = KnotMass,
        Inertia = 1,
    }).Get<Body>()!;
}
