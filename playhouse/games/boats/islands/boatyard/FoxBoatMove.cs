namespace Playhouse.Games.Boats;

/// <summary>Sails the finished boat away.</summary>
public sealed class FoxBoatMove : Component
{
    /// <summary>Farther from the child's boat it is no body that floats.</summary>
    internal float _maxDistanceToChangeRBType = 17;

    /// <summary>The share of <see cref="Ahead"/> that it makes in a step.</summary>
    internal float _smoothBoatPostion = 0.005f;
    internal float _angularDrag = 4;
    internal float _massOfRB = 2;

    private const float Ahead = 20;

    private Body rigid = null!;
    private ConstuctorManager? _manager;

    protected override void OnStart()
    {
        SceneObject.GetBelow<PoolingWaterBubbles>()?.InitializeBubbles();
        rigid = Get<Body>()!;
        (rigid.Mass, rigid.AngularDrag) = (_massOfRB, _angularDrag);
        _manager = ConstuctorManager.instance;
    }

    protected override void OnStep()
    {
        if (_manager.Alive() is not { _goToRight: true })
            return;
        if (BoatDrag.instance is { } boat && Vector2.Distance(boat.Transform.Position, Transform.Position) < _maxDistanceToChangeRBType)
        {
            rigid.Kind = BodyKind.Dynamic;
        }
        else
        {
            (rigid.Velocity, rigid.AngularVelocity, rigid.Angle) = (Vector2.Zero, 0, 0);
            rigid.Kind = BodyKind.Kinematic;
        }
        rigid.Position += (Ahead * _smoothBoatPostion, 0);
    }
}
