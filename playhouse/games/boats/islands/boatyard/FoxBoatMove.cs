namespace Playhouse.Games.Boats;

/// <summary>Lets the finished boat float, and sails it away. The child's boat passes through it.</summary>
public sealed class FoxBoatMove : Component
{
    internal ConstuctorManager _manager = null!;

    /// <summary>Farther from the child's boat it glides, and doesn't float on the waves.</summary>
    internal float _maxDistanceToChangeRBType = 17;

    /// <summary>The share of <see cref="Ahead"/> that it makes in a step.</summary>
    internal float _smoothBoatPostion = 0.005f;
    internal float _angularDrag = 4;
    internal float _massOfRB = 1.2f;

    private const float Ahead = 20;

    /// <summary>The share of its lean that it loses in a step.</summary>
    private const float Righting = 0.1f;

    /// <summary>Beyond the picture's edge it is gone, until the boatyard builds on.</summary>
    private const float OutOfSight = 4;

    /// <summary>Seconds on one spot, after which it glides through whatever is in its way.</summary>
    private const float LongestStop = 1;

    private Body rigid = null!;
    private Collider _keel = null!;
    private PoolingWaterBubbles? _bubbles;
    private float _farthest;
    private float _stoppedTime;

    protected override void OnWake()
    {
        rigid = Get<Body>()!;
        _keel = SceneObject.Child(DragShipSide.Keel)!.Get<Collider>()!;
        _keel.Enabled = true;
        rigid.Mass = _massOfRB;
        rigid.AngularDrag = _angularDrag;
        rigid.Kind = BodyKind.Dynamic;
        _bubbles = SceneObject.GetBelow<PoolingWaterBubbles>();
        _bubbles?.InitializeBubbles();
    }

    protected override void OnStep()
    {
        rigid.Angle = Calc.Lerp(Calc.AngleBetween(0, rigid.Angle), 0, Righting);
        if (!_manager._goToRight)
            return;
        var way = Ahead * _smoothBoatPostion;
        if (_stoppedTime < LongestStop)
            _stoppedTime = rigid.Position.X < _farthest + way / 2 ? _stoppedTime + Clock.FrameTime : 0;
        _farthest = MathF.Max(_farthest, rigid.Position.X);
        var isNear = BoatDrag.instance is { } boat
            && Vector2.Distance(boat.Transform.Position, Transform.Position) < _maxDistanceToChangeRBType;
        if (isNear && _stoppedTime < LongestStop)
            rigid.Kind = BodyKind.Dynamic;
        else
            Rest();
        rigid.Position += (way, 0);
        if (Camera.Main is { } camera && MathF.Abs(Transform.Position.X - camera.Transform.Position.X) > camera.HalfWidth + OutOfSight)
            SceneObject.Active = false;
    }

    protected override void OnDestroy()
    {
        _bubbles?.DisablePooling();
        _keel.Enabled = false;
        Rest();
    }

    internal void Place(float x)
    {
        rigid.Position = rigid.Position with { X = x };
        _farthest = x;
    }

    private void Rest()
    {
        rigid.Stop();
        rigid.Angle = 0;
        rigid.Kind = BodyKind.Kinematic;
    }
}
