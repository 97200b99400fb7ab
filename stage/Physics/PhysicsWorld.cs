using SolverBody = nkast.Aether.Physics2D.Dynamics.Body;
using SolverWorld = nkast.Aether.Physics2D.Dynamics.World;

namespace Stage;

/// <summary>All bodies that are switched on, and the solver that moves them in the physics steps. Without bodies it does nothing.</summary>
internal sealed class PhysicsWorld
{
    private readonly Host _host;
    private readonly List<Body> _bodies = [];
    private readonly List<Joint> _joints = [];
    private readonly ContactPass _contacts;
    private SolverWorld? _solver;
    private int _treeVersion;

    public PhysicsWorld(Host host)
    {
        _host = host;
        _contacts = new ContactPass(host);
    }

    /// <summary>Between the begin of a physics step and the solver's work: what code moves now, moves on from step to step.</summary>
    public bool IsInStep { get; private set; }

    /// <summary>Made for the first body.</summary>
    public SolverWorld Solver => _solver ??= new SolverWorld(new Vector2(0, Body.Gravity).ToSolver())
    {
        ContactManager = { PreSolve = _contacts.Filter },
    };

    /// <summary>A fixed body for joints that tie others to a point of the world.</summary>
    public SolverBody Fixed
    {
        get
        {
            if (field == null)
                Solver.Add(field = new SolverBody());
            return field;
        }
    }

    public void Add(Joint joint) => _joints.Add(joint);

    public void Remove(Joint joint) => _joints.Remove(joint);

    public void Add(Body body)
    {
        _bodies.Add(body);
        Solver.Add(body.Solver);
        _treeVersion = -1;
    }

    public void Remove(Body body)
    {
        _bodies.Remove(body);
        Solver.Remove(body.Solver);
    }

    /// <summary>For a change after which what sleeps on something may fall through it.</summary>
    public void WakeAll()
    {
        foreach (var body in _bodies)
            body.Wake();
    }

    public void BeginStep()
    {
        Adopt();
        foreach (var body in _bodies)
            body.BeginStep();
        IsInStep = true;
    }

    public void Step()
    {
        if (_solver != null)
            Solve(_solver);
        IsInStep = false;
        if (_solver != null)
            _contacts.Run(_solver);
    }

    /// <summary>Draws the bodies between the last two steps.</summary>
    public void Show()
    {
        if (_bodies.Count == 0)
            return;
        Adopt();
        var share = _host.Clock.StepShare;
        foreach (var body in _bodies)
            body.Show(share);
    }

    /// <summary>Brings a collider's shape in the solver in line.</summary>
    public void Shape(Collider collider) => (collider.SolverCollider ??= new SolverCollider(collider)).Refresh(Solver);

    private void Solve(SolverWorld solver)
    {
        if (_bodies.Count == 0)
            return;
        Adopt();
        foreach (var collider in _host.Colliders.All)
            Shape(collider);
        foreach (var joint in _joints)
            joint.Refresh(this);
        foreach (var body in _bodies)
            body.BeforeSolving();
        solver.Step(HostClock.StepTime);
        foreach (var body in _bodies)
            body.AfterSolving();
    }

    /// <summary>All before any is placed, as those below others are carried along.</summary>
    private void Adopt()
    {
        if (_treeVersion != _host.TreeVersion)
        {
            _treeVersion = _host.TreeVersion;
            _bodies.Sort(static (a, b) => Depth(a).CompareTo(Depth(b)));
        }
        foreach (var body in _bodies)
            body.Adopt();
    }

    private static int Depth(Body body)
    {
        var depth = 0;
        for (var at = body.Transform; at != null; at = at.Parent)
            depth++;
        return depth;
    }
}
