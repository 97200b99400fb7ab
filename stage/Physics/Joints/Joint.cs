using SolverBody = nkast.Aether.Physics2D.Dynamics.Body;
using SolverJoint = nkast.Aether.Physics2D.Dynamics.Joints.Joint;

namespace Stage;

/// <summary>
/// Ties the body that it sits on to another one, or to a point of the world. It takes hold with the next physics step and
/// rests while either body is switched off. Tied bodies pass through each other.
/// </summary>
public abstract class Joint : Component
{
    // Places move by this much through rounding.
    private const float Rounding = 1e-3f;

    private NearestAncestor<Body> _body;
    private SolverJoint? _tie;
    private (Body Own, Body? Other)? _bodies;
    private Vector2? _anchor;
    private Vector2? _connectedAnchor;
    private (Vector2 Own, Vector2 Other)? _found;
    private (Vector2 Own, Vector2 Other) _tied;
    private bool _isChanged;

    /// <summary>The other body. Null ties to the world.</summary>
    public Body? Connected
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            // A copy holds its own bodies at the same places.
            if (_bodies != null)
                _found = null;
        }
    }

    /// <summary>Where it holds, in its object's own units. Unless stated, the joint finds a place when it takes hold.</summary>
    [NotCopied]
    public Vector2 Anchor
    {
        get => _anchor ?? (_found ?? FindPlaces()).Own;
        set => _anchor = value;
    }

    /// <summary>
    /// Where it holds the other body, in that one's own units, or the point of the world. Unless stated, where <see cref="Anchor"/> is
    /// then.
    /// </summary>
    [NotCopied]
    public Vector2 ConnectedAnchor
    {
        get => _connectedAnchor ?? (_found ?? FindPlaces()).Other;
        set => _connectedAnchor = value;
    }

    /// <summary>The force with which it pulled in the last physics step.</summary>
    public Vector2 ReactionForce => _tie?.GetReactionForce(1 / HostClock.StepTime).ToStage() ?? Vector2.Zero;

    /// <summary>What it found on taking hold stays when it lets go for a while.</summary>
    private protected virtual bool RemembersPlaces => false;

    /// <summary>The point of the world where it holds its own body unless told otherwise.</summary>
    private protected virtual Vector2 UsualPlace => Transform.Position;

    /// <summary>The point of the world where it holds the other body unless told otherwise.</summary>
    /// <param name="own">Where it holds its own body.</param>
    private protected virtual Vector2 UsualOtherPlace(Vector2 own) => own;

    private protected abstract SolverJoint Tie(SolverBody own, SolverBody other);

    /// <summary>Hands over all settings.</summary>
    /// <param name="own">In the space of the solver's own body.</param>
    private protected abstract void Tune(Vector2 own, Vector2 other);

    private protected void Changed() => _isChanged = true;

    internal override void Enter() => SceneObject.Host.Physics.Add(this);

    internal override void Leave()
    {
        SceneObject.Host.Physics.Remove(this);
        LetGo();
    }

    /// <summary>Ties or lets go, as the bodies allow, and hands over what has changed.</summary>
    internal void Refresh(PhysicsWorld world)
    {
        var body = _body.From(SceneObject);
        if (body == null || !CanHold(body, Connected))
        {
            LetGo();
            return;
        }
        if (_bodies != (body, Connected) || _tie is { World: null })
            LetGo();

        _found ??= FindPlaces();
        var own = new SolverSpace(body).ToLocal(Transform.ToWorld(Anchor));
        var other = Connected == null
            ? ConnectedAnchor
            : new SolverSpace(Connected).ToLocal(Connected.Transform.ToWorld(ConnectedAnchor));
        if (_tie == null)
        {
            _bodies = (body, Connected);
            _tie = Tie(body.Solver, Connected?.Solver ?? world.Fixed);
            world.Solver.Add(_tie);
            _isChanged = true;
        }
        if (!_isChanged && IsNear(own, _tied.Own) && IsNear(other, _tied.Other))
            return;
        (_isChanged, _tied) = (false, (own, other));
        Tune(own, other);
        body.Wake();
        Connected?.Wake();
    }

    internal override void CopyBasics(Component source)
    {
        base.CopyBasics(source);
        var joint = (Joint)source;
        _anchor = joint._anchor;
        _connectedAnchor = joint._connectedAnchor;
        _found = RemembersPlaces ? joint._found : null;
    }

    private (Vector2 Own, Vector2 Other) FindPlaces()
    {
        var own = _anchor ?? Transform.ToLocal(UsualPlace);
        var other = UsualOtherPlace(Transform.ToWorld(own));
        return (own, Connected == null ? other : Connected.Transform.ToLocal(other));
    }

    private static bool CanHold(Body own, Body? other) =>
        own.IsRunning && other is null or { IsRunning: true } && (own.IsDynamic || other is { IsDynamic: true });

    private void LetGo()
    {
        _tie?.World?.Remove(_tie);
        _tie = null;
        if (!RemembersPlaces)
            _found = null;
    }

    private static bool IsNear(Vector2 a, Vector2 b) => (a - b).LengthSquared < Rounding * Rounding;
}
