namespace Playhouse.Games.Cars;

/// <summary>A rope that hangs from its object to another one.</summary>
public sealed class CableComponent : Component
{
    internal Transform endPoint = null!;
    internal Material? cableMaterial;
    internal float cableLength = 0.5f;

    /// <summary>0 finds their number by the length.</summary>
    internal int totalSegments = 5;
    internal float segmentsPerUnit = 2;
    internal float cableWidth = 0.1f;

    /// <summary>How often its points move on in a physics step.</summary>
    internal int verletIterations = 1;

    /// <summary>How often its length is put right each time.</summary>
    internal int solverIterations = 1;
    internal int _sortingOrder = 4;

    /// <summary>Draws the rope. Without one, the rope adds its own.</summary>
    internal LineRenderer? line;

    // So far nothing moves in a step: the object was put elsewhere.
    private const float LongestWay = 5;
    private const float BeforeAnchor = 0.05f;

    private CableParticle[] _points = [];

    public int segments { get; private set; }

    /// <summary>All points of the rope, from its object to the other one.</summary>
    public IReadOnlyList<CableParticle> points => _points;

    private float SegmentLength => cableLength / segments;

    protected override void OnStart()
    {
        InitCableParticles();
        InitLineRenderer();
    }

    protected override void OnStep()
    {
        if (Vector3.Distance(_points[0].Position, Transform.Position) > LongestWay)
            InitCableParticles();
        for (var i = 0; i < verletIterations; i++)
        {
            Integrate();
            for (var k = 0; k < solverIterations; k++)
                KeepLength();
        }
    }

    protected override void OnLateFrame()
    {
        if (line is not { Enabled: true } || line.Points.Count != _points.Length || endPoint.IsGone)
            return;
        // Its ends are drawn between two physics steps, and all of it goes along with them.
        var start = Transform.Position - _points[0].Position;
        var end = endPoint.Position - _points[^1].Position;
        for (var i = 0; i < _points.Length; i++)
        {
            var place = _points[i].Position + Calc.Lerp(start, end, (float)i / segments);
            line.Points[i] = place with { Z = Transform.Position.Z - BeforeAnchor };
        }
        (line.Points[0], line.Points[^1]) = (Transform.Position, endPoint.Position);
    }

    /// <summary>Lays the rope straight from its object to the other one.</summary>
    public void InitCableParticles()
    {
        segments = totalSegments > 0 ? totalSegments : (int)MathF.Ceiling(cableLength * segmentsPerUnit);
        var way = (endPoint.Position - Transform.Position).Normalized * SegmentLength;
        _points = new CableParticle[segments + 1];
        for (var i = 0; i <= segments; i++)
            _points[i] = new CableParticle(Transform.Position + way * i);
        _points[0].Bind(Transform);
        _points[segments].Bind(endPoint);
    }

    public void InitLineRenderer()
    {
        line ??= SceneObject.Add(new LineRenderer());
        line.Enabled = line.IsInWorld = true;
        line.Width = cableWidth;
        line.Material = cableMaterial;
        line.Order = _sortingOrder;
        line.Points = [.. _points.Select(static point => point.Position)];
    }

    /// <summary>Hides it, lays it straight, and shows it again.</summary>
    public void DisableLineRenderer()
    {
        line?.Points.Clear();
        InitCableParticles();
        InitLineRenderer();
    }

    private void Integrate()
    {
        var fall = new Vector3(0, Body.Gravity * HostClock.StepTime * HostClock.StepTime);
        foreach (var point in _points)
            point.Step(fall);
    }

    private void KeepLength()
    {
        for (var i = 0; i < segments; i++)
        {
            var (a, b) = (_points[i], _points[i + 1]);
            var way = b.Position - a.Position;
            // Two points in one place have no way between them.
            if (way.Length == 0)
                continue;
            var excess = way * ((way.Length - SegmentLength) / way.Length);
            if (a.IsFree() && b.IsFree())
                excess /= 2;
            if (a.IsFree())
                a.Position += excess;
            if (b.IsFree())
                b.Position -= excess;
        }
    }
}
