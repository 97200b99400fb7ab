using SolverBody = nkast.Aether.Physics2D.Dynamics.Body;
using SolverJoint = nkast.Aether.Physics2D.Dynamics.Joints.Joint;
using SolverPull = nkast.Aether.Physics2D.Dynamics.Joints.FixedMouseJoint;

namespace Stage;

/// <summary>Pulls its body to a point of the world, softly, as a finger does.</summary>
public sealed class TargetJoint : Joint
{
    private SolverPull? _pull;

    /// <summary>Unless stated, where the body is when it takes hold.</summary>
    [NotCopied]
    public Vector2 Target
    {
        get => ConnectedAnchor;
        set => ConnectedAnchor = value;
    }

    /// <summary>Swings a second; more pulls harder.</summary>
    public float Frequency { get; set { field = value; Changed(); } } = 5;

    /// <summary>0 swings on and on, 1 not at all.</summary>
    public float Damping { get; set { field = value; Changed(); } } = 1;

    public float MaxForce { get; set { field = value; Changed(); } } = 10000;

    private protected override SolverJoint Tie(SolverBody own, SolverBody other) => _pull = new SolverPull(own, own.Position);

    private protected override void Tune(Vector2 own, Vector2 other)
    {
        (_pull!.LocalAnchorA, _pull.WorldAnchorB) = (own.ToSolver(), other.ToSolver());
        _pull.Frequency = Frequency;
        _pull.DampingRatio = Damping;
        _pull.MaxForce = MaxForce;
    }
}
