using nkast.Aether.Physics2D.Collision.Shapes;
using nkast.Aether.Physics2D.Dynamics;
using SolverBody = nkast.Aether.Physics2D.Dynamics.Body;
using SolverWorld = nkast.Aether.Physics2D.Dynamics.World;

namespace Stage;

/// <summary>Represents a solid collider in the physics solver: as a part of its body, or else as scenery.</summary>
internal sealed class SolverCollider(Collider collider)
{
    // A tenth of a pixel: less is the rounding of a part that moves with its body.
    private const float Rounding = 1e-3f;

    private readonly List<Fixture> _fixtures = [];
    private SolverBody? _scenery;
    private Body? _body;
    private SolverShapeKey _key;
    private (Vector2 Origin, Vector2 Right, Vector2 Up) _place;
    private int _pose = -1;
    private bool _hasCore;

    /// <summary>Brings it in line with its collider. Mostly there is nothing to do.</summary>
    public void Refresh(SolverWorld solver)
    {
        var body = collider.Body;
        if (collider.IsTrigger || !collider.IsRunning || body is { IsRunning: false } || collider.IsOverlay)
        {
            Remove();
            return;
        }
        if (body != _body)
            Remove();
        var key = SolverShapeKey.Of(collider, isScenery: body is not { Kind: not BodyKind.Static });
        if (!collider.Transform.ChangedSince(ref _pose) && key == _key)
            return;

        var space = body != null ? new SolverSpace(body) : new SolverSpace(collider.Transform, PlaceScenery(solver));
        var place = space.PlaceOf(collider);
        if (key == _key && IsNear(place.Origin, _place.Origin) && IsNear(place.Right, _place.Right) && IsNear(place.Up, _place.Up))
            return;
        Clear();
        _body = body;
        _key = key;
        _place = place;
        Build(body?.Solver ?? _scenery!, space);
        body?.Changed();
    }

    public void Remove()
    {
        if (_scenery != null)
        {
            // Takes all its shapes along at once: after each single one, the solver weighs the rest.
            _scenery.World.Remove(_scenery);
            _scenery = null;
            Forget();
        }
        Clear();
        _body?.Changed();
        _body = null;
        _key = default;
        _pose = -1;
    }

    /// <summary>Of scenery, the edges hold what is outside, and the core pushes out what was put or pressed inside.</summary>
    public bool Holds(Fixture own, Fixture other) =>
        !_hasCore || own.Shape is PolygonShape == collider.Contains(other.Body.GetWorldPoint(other.Shape.MassData.Centroid).ToStage());

    private Pose2D PlaceScenery(SolverWorld solver)
    {
        if (_scenery == null)
            solver.Add(_scenery = new SolverBody());
        var pose = Pose2D.Of(collider.Transform);
        if (pose != new Pose2D(_scenery.Position.ToStage(), _scenery.Rotation))
        {
            _scenery.SetTransform(pose.Position.ToSolver(), pose.Angle);
            _scenery.Stir();
        }
        return pose;
    }

    private void Build(SolverBody owner, in SolverSpace space)
    {
        foreach (var shape in SolverShapes.Of(collider.Outline, space, _key.IsScenery))
        {
            var fixture = owner.CreateFixture(shape);
            fixture.Tag = collider;
            fixture.Friction = _key.Friction;
            fixture.Restitution = _key.Bounciness;
            _fixtures.Add(fixture);
        }
        _hasCore = _key.IsScenery && _fixtures is [.., { Shape: PolygonShape }];
    }

    private void Clear()
    {
        foreach (var fixture in _fixtures)
            fixture.Body.Remove(fixture);
        Forget();
    }

    private void Forget()
    {
        // The solver's spare nodes still refer to the fixtures, and would keep the collider's whole scene alive.
        foreach (var fixture in _fixtures)
            fixture.Tag = null;
        _fixtures.Clear();
    }

    private static bool IsNear(Vector2 a, Vector2 b) => MathF.Abs(a.X - b.X) < Rounding && MathF.Abs(a.Y - b.Y) < Rounding;
}
