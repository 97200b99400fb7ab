/*
 * Holds physics values that RigidBodyParametersSetter.Set copies to a body, so a later change here
 * needs another Set.
 */
namespace Playhouse.Games.Cooking;

public sealed class RigidBodyData : Asset
{
    internal float _mass;
    internal float _angularDrag;
    internal float _linearDrag;
    internal BodyAxes _constraint;

    public float Mass => _mass;
    public float AngularDrag => _angularDrag;
    public float LinearDrag => _linearDrag;
    public BodyAxes Constraint => _constraint;
}
