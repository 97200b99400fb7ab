using SolverBody = nkast.Aether.Physics2D.Dynamics.Body;
using SolverKind = nkast.Aether.Physics2D.Dynamics.BodyType;

namespace Stage;

/// <summary>
/// A rigid body: makes its object fall, roll and push. All solid colliders on it and below it, down to the next body, are its shape.
/// Switched off, it stands still and is solid to nobody; pointers, queries and triggers find its colliders all the same.
/// </summary>
public sealed partial class Body : Component
{
    /// <summary>The acceleration of whatever falls, in units per second squared.</summary>
    public const float Gravity = -9.81f;

    // To the solver a kinematic body is one that nothing can push, as its own kind has no contacts with scenery.
    private const float Immovable = 1e10f;

    private readonly SolverBody _solver = new() { BodyType = SolverKind.Dynamic };
    private Vector2? _centerOfMass;
    private float? _inertia;
    private bool _isWeighed;

    public BodyKind Kind
    {
        get;
        set
        {
            field = value;
            if (IsRunning)
                TellKind();
            Changed();
        }
    }

    public float Mass { get; set { field = MathF.Max(1e-4f, value); Changed(); } } = 1;

    /// <summary>In the object's own units. Unless stated, the middle of its shape.</summary>
    [NotCopied]
    public Vector2 CenterOfMass
    {
        get => _centerOfMass ?? Transform.ToLocal(SeenPose.ToWorld(Weighed.LocalCenter.ToStage()));
        set
        {
            _centerOfMass = value;
            Changed();
        }
    }

    /// <summary>How hard it is to turn. Unless stated, it follows from shape and mass.</summary>
    [NotCopied]
    public float Inertia
    {
        get => _inertia ?? Weighed.Inertia - _solver.Mass * _solver.LocalCenter.LengthSquared();
        set
        {
            _inertia = value;
            Changed();
        }
    }

    /// <summary>The share of its speed that it loses in a second, about; 50 and more hold it where it is.</summary>
    public float Drag { get; set { field = value; Changed(); } }

    public float AngularDrag { get; set { field = value; Changed(); } }

    /// <summary>0 floats, a negative one rises.</summary>
    public float GravityFactor { get; set { field = value; Changed(); } } = 1;

    public BodyAxes Frozen { get; set { field = value; Changed(); } }

    /// <summary>Its whole way is checked against other moving bodies too, not only against scenery.</summary>
    public bool UsesContinuousCollision { get; set { field = value; Changed(); } }

    /// <summary>Units a second, of its center of mass.</summary>
    [NotCopied]
    public Vector2 Velocity
    {
        get => _solver.LinearVelocity.ToStage();
        set => _solver.LinearVelocity = value.ToSolver();
    }

    /// <summary>Degrees a second, positive to the left.</summary>
    [NotCopied]
    public float AngularVelocity
    {
        get => _solver.AngularVelocity * Calc.ToDegrees;
        set => _solver.AngularVelocity = Freezes(BodyAxes.Rotation) ? 0 : value * Calc.ToRadians;
    }

    internal SolverBody Solver => _solver;

    internal bool IsDynamic => Kind == BodyKind.Dynamic;

    private SolverBody Weighed
    {
        get
        {
            if (_isWeighed)
                return _solver;
            // Pushed before its first step, it has no shape yet.
            foreach (var collider in SceneObject.GetAllBelow<Collider>())
                SceneObject.Host.Physics.Shape(collider);
            Weigh();
            return _solver;
        }
    }

    /// <summary>Takes all its speed and spin. It may fall or be pushed again at once.</summary>
    public void Stop()
    {
        Velocity = Vector2.Zero;
        AngularVelocity = 0;
    }

    /// <summary>Acts during the next physics step.</summary>
    public void AddForce(Vector2 force)
    {
        if (IsPushed)
            AddForce(force, Weighed.WorldCenter.ToStage());
    }

    /// <param name="at">The point in the world where it acts.</param>
    public void AddForce(Vector2 force, Vector2 at)
    {
        if (IsPushed)
            Weighed.ApplyForce(force.ToSolver(), at.ToSolver());
    }

    /// <summary>Along its own axes.</summary>
    public void AddRelativeForce(Vector2 force) => AddForce(Transform.Rotation * force);

    public void AddTorque(float torque)
    {
        if (IsPushed)
            Weighed.ApplyTorque(torque);
    }

    /// <summary>A blow: changes its speed at once.</summary>
    public void AddImpulse(Vector2 impulse)
    {
        if (IsPushed)
            AddImpulse(impulse, Weighed.WorldCenter.ToStage());
    }

    /// <inheritdoc cref="AddImpulse(Vector2)"/>
    /// <param name="at">The point in the world where it hits.</param>
    public void AddImpulse(Vector2 impulse, Vector2 at)
    {
        if (IsPushed)
            Weighed.ApplyLinearImpulse(impulse.ToSolver(), at.ToSolver());
    }

    public void AddTorqueImpulse(float impulse)
    {
        if (IsPushed)
            Weighed.ApplyAngularImpulse(impulse);
    }

    /// <summary>Its shape or a setting is another one.</summary>
    internal void Changed()
    {
        _isWeighed = false;
        Wake();
    }

    /// <summary>Bodies at rest sleep until something stirs near them.</summary>
    internal void Wake() => _solver.Stir();

    internal override void OnAdded() => SceneObject.Host.TreeVersion++;

    internal override void Enter()
    {
        SceneObject.Host.Physics.Add(this);
        TellKind();
        Begin();
    }

    internal override void Leave()
    {
        Stop();
        // The solver takes shapes only from bodies that it knows.
        while (_solver.FixtureList.Count > 0)
            ((Collider)_solver.FixtureList[0].Tag).SolverCollider!.Remove();
        SceneObject.Host.Physics.Remove(this);
    }

    internal override void CopyBasics(Component source)
    {
        base.CopyBasics(source);
        (_centerOfMass, _inertia) = (((Body)source)._centerOfMass, ((Body)source)._inertia);
    }

    private bool IsPushed => IsDynamic && IsRunning;

    // HasFlag makes garbage until the compiler has found it hot, which is steps later.
    private bool Freezes(BodyAxes axes) => (Frozen & axes) == axes;

    private void TellKind() => _solver.BodyType = Kind == BodyKind.Static ? SolverKind.Static : SolverKind.Dynamic;

    /// <summary>Tells the solver all settings; mass and its spread only now, as they follow from the shape.</summary>
    private void Weigh()
    {
        _isWeighed = true;
        var (velocity, spin) = (Velocity, AngularVelocity);
        _solver.FixedRotation = IsDynamic && Freezes(BodyAxes.Rotation);
        _solver.LinearDamping = IsDynamic ? Drag : 0;
        _solver.AngularDamping = IsDynamic ? AngularDrag : 0;
        _solver.IgnoreGravity = !IsDynamic || GravityFactor != 1 || Freezes(BodyAxes.Y);
        _solver.IsBullet = UsesContinuousCollision;
        _solver.ResetMassData();
        if (Kind == BodyKind.Static)
            return;
        if (IsDynamic)
            SpreadMass();
        else
            SpreadMass(Vector2.Zero, Immovable, Immovable);
        (Velocity, AngularVelocity) = (velocity, spin);
    }

    private void SpreadMass()
    {
        // The solver has just weighed the shape with a density of 1.
        var middle = _solver.LocalCenter.ToStage();
        var center = _centerOfMass is { } stated ? new SolverSpace(this).ToLocal(Transform.ToWorld(stated)) : middle;
        var spread = _solver.Inertia / _solver.Mass - middle.LengthSquared + (center - middle).LengthSquared;
        var isHeld = Freezes(BodyAxes.X | BodyAxes.Y);
        SpreadMass(center, isHeld ? Immovable : Mass, _inertia ?? spread * Mass);
    }

    private void SpreadMass(Vector2 center, float mass, float inertia)
    {
        _solver.LocalCenter = center.ToSolver();
        // It takes the inertia about the object's origin and the present mass.
        _solver.Mass = 1;
        _solver.Inertia = inertia + center.LengthSquared;
        _solver.Mass = mass;
    }
}
