using SolverBody = nkast.Aether.Physics2D.Dynamics.Body;
using SolverJoint = nkast.Aether.Physics2D.Dynamics.Joints.Joint;
using SolverSpring = nkast.Aether.Physics2D.Dynamics.Joints.DistanceJoint;

namespace Stage;

/// <summary>A spring between two points, by default the origins of both objects.</summary>
public sealed class SpringJoint : Joint
{
    private SolverSpring? _spring;

    /// <summary>Its length at rest; null for as long as it is when it first takes hold.</summary>
    public float? Distance { get; set { field = value; Changed(); } }

    /// <summary>Swings a second; 0 is a rod.</summary>
    public float Frequency { get; set { field = value; Changed(); } } = 1;

    /// <summary>0 swings on and on, 1 not at all.</summary>
    public float Damping { get; set { field = value; Changed(); } }

    private protected override bool RemembersPlaces => true;

    private protected override Vector2 UsualOtherPlace(Vector2 own) => Connected?.Transform.Position ?? own;

    private protected override SolverJoint Tie(SolverBody own, SolverBody other) =>
        _spring = new SolverSpring(own, other, default, default);

    private protected override void Tune(Vector2 own, Vector2 other)
    {
        (_spring!.LocalAnchorA, _spring.LocalAnchorB) = (own.ToSolver(), other.ToSolver());
        Distance ??= Vector2.Distance(_spring.WorldAnchorA.ToStage(), _spring.WorldAnchorB.ToStage());
        _spring.Length = Distance.Value;
        (_spring.Frequency, _spring.DampingRatio) = (Frequency, Damping);
    }
}
