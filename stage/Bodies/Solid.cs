/*
 * Keeps the solver's fixtures for one collider in line with it. Refresh drops them when the
 * collider is a trigger, an overlay or not running; otherwise it picks their owner, the collider's
 * body or a scenery body made here, and rebuilds them only when the SolidForm differs from the
 * last one built. Remove undoes all of it, so that a later Refresh starts anew.
 */
using nkast.Aether.Physics2D.Dynamics;
using SolverBody = nkast.Aether.Physics2D.Dynamics.Body;
using SolverWorld = nkast.Aether.Physics2D.Dynamics.World;

namespace Stage;

/// <summary>What a solid collider is to the solver: a part of its body, or else scenery.</summary>
internal sealed class Solid(Collider collider)
{
    private readonly List<Fixture> _fixtures = [];
    private SolverBody? _scenery;
    private FlatPose _place;
    private int _placeVersion = -1;
    private Body? _body;
    private SolidForm _form;

    /// <summary>Brings it in line with its collider. Mostly there is nothing to do.</summary>
    public void Refresh(SolverWorld solver)
    {
        var body = collider.Body;
        if (collider.IsTrigger || !collider.IsRunning || body is { IsRunning: false } || collider.IsOverlay)
        {
            Remove();
            return;
        }
        // Fixtures stay with the owner they were built on, so a collider that changes bodies must
        // first leave the old one, or its own scenery.
        if (body != _body)
            Remove();
        if (body == null)
            PlaceScenery(solver);

        var frame = body?.SeenPose ?? _place;
        // True without a body or with a static one; Dynamic and Kinematic give false.
        var form = SolidForm.Of(collider, frame, isScenery: body is not { Kind: not BodyKind.Static });
        if (form.IsLike(_form))
            return;
        Clear();
        (_body, _form) = (body, form);
        Build(body?.Solver ?? _scenery!, frame);
        body?.Changed();
    }

    public void Remove()
    {
        Clear();
        _body?.Changed();
        _body = null;
        if (_scenery == null)
            return;
        _scenery.World.Remove(_scenery);
        _scenery = null;
        // PlaceScenery makes a body only when the version has changed; with the old number kept,
        // _scenery could still be null in Build.
        _placeVersion = -1;
    }

    private void PlaceScenery(SolverWorld solver)
    {
        if (!collider.Transform.ChangedSince(ref _placeVersion))
            return;
        _place = FlatPose.Of(collider.Transform);
        if (_scenery == null)
            solver.Add(_scenery = new SolverBody());
        _scenery.SetTransform(_place.Position.ToSolver(), _place.Angle);
        _scenery.Stir();
    }

    private void Build(SolverBody owner, in FlatPose frame)
    {
        foreach (var shape in SolidShapes.Of(collider.Outline, frame, _form.IsScenery))
        {
            var fixture = owner.CreateFixture(shape);
            fixture.Tag = collider;
            fixture.Friction = _form.Friction;
            fixture.Restitution = _form.Bounciness;
            _fixtures.Add(fixture);
        }
    }

    private void Clear()
    {
        // The fixture knows its owner in both cases, while _body is null for scenery.
        foreach (var fixture in _fixtures)
            fixture.Body.Remove(fixture);
        _fixtures.Clear();
        _form = default;
    }
}
