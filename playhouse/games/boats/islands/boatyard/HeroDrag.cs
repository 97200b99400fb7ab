namespace Playhouse.Games.Boats;

/// <summary>The fox: a finger carries him about, and once his boat has a hull, a tap or the finger brings him into it.</summary>
public sealed class HeroDrag : HeldTarget, ITriggerEnter, ITriggerExit
{
    internal float _targetJointFreq = 5;
    internal float _speechBubbleFadeDuration = 0.2f;
    internal float _delayBeforeJump = 0.5f;
    internal float _onDragJumpForce = 0.5f;

    private const float HomeSeconds = 0.5f;

    // Jumps into the boat: from above it, and from the quay.
    private const float DropSeconds = 1;
    private const float JumpHeight = 2;
    private const float JumpSeconds = 1.24f;

    // While he is carried he leans into his way, in degrees.
    private const float MaxLean = 30;
    private const float LeanEasing = 0.3f;

    private static readonly NameId _isOnBoatBoolStr = "IsOnBoat";
    private static readonly NameId _jumpTriggerStr = "Jump";
    private static readonly NameId _landTriggerStr = "Land";
    private static readonly NameId _greet = "Greet";
    private static readonly PerRun<HeroDrag?> _instance = new();

    private ConstuctorManager _manager = null!;
    private Animator? _animator;
    private Body rigid = null!;
    private TargetJoint joint = null!;
    private Vector2 _offset;
    private Sequence? _heroJumpToBoatSequence;

    /// <summary>His bubble is there, or on its way.</summary>
    private bool _isThinking = true;

    public static HeroDrag? instance => _instance.Value.Alive();

    /// <summary>He is over the small boat.</summary>
    public bool isPosition { get; private set; }

    private protected override int Priority => 10;

    protected override void OnWake() => _instance.Value = this;

    protected override void OnStart()
    {
        joint = Get<TargetJoint>() ?? SceneObject.Add(new TargetJoint { Enabled = false, Frequency = _targetJointFreq });
        (rigid, _manager, _animator) = (Get<Body>()!, ConstuctorManager.instance!, SceneObject.GetBelow<Animator>(Search.All));
    }

    protected override void OnDestroy() => StopJump();

    public void OnTriggerEnter(Collider other)
    {
        if (other.SceneObject.Tag == ConstantsBoat.shipSideTag)
            isPosition = true;
    }

    public void OnTriggerExit(Collider other)
    {
        if (other.Alive()?.SceneObject.Tag == ConstantsBoat.shipSideTag)
            isPosition = false;
    }

    public override void TouchClick(Vector2 screenPosition, int fingerId)
    {
        if (IsTouchBegan || _manager.cancelAllActions)
            return;
        if (_manager.isAction || !_manager.canJumpToBoat)
            _animator?.Set(_greet);
        else
            JumpToBoat();
    }

    /// <summary>Into the boat, if he is over it and it may be boarded, and home otherwise.</summary>
    public void HeroDragEnded()
    {
        joint.Enabled = false;
        rigid.Frozen &= ~BodyAxes.Rotation;
        rigid.Kind = BodyKind.Kinematic;
        if (_manager.canJumpToBoat && isPosition)
            JumpToBoat();
        else
            GoHome();
        _manager.isAction = false;
    }

    public void JumpToBoat()
    {
        _manager.isAction = _manager.cancelAllActions = _manager.jumping = true;
        _manager.canDragHero = _manager.canJumpToBoat = false;
        _manager.speechBubble.OnIslandClose();
        StopJump();
        Tweens.Kill(Transform);
        _animator?.Set(_isOnBoatBoolStr, true);
        var seat = _manager.heroPos.Position;
        _heroJumpToBoatSequence = new Sequence();
        if (isPosition)
        {
            _animator?.Set(_landTriggerStr);
            _heroJumpToBoatSequence.Append(Transform.JumpTo(seat, _onDragJumpForce, 1, DropSeconds));
        }
        else
        {
            _animator?.Set(_jumpTriggerStr);
            _heroJumpToBoatSequence.Interval(_delayBeforeJump)
                .Append(Transform.JumpTo(seat, JumpHeight, 1, JumpSeconds).Ease(Ease.OutSine));
        }
        _heroJumpToBoatSequence.Call(() =>
        {
            _manager.jumping = false;
            _manager.IslandClose();
        });
    }

    internal void StopJump() => _heroJumpToBoatSequence?.Kill();

    protected override bool Take(Vector2 screenPosition)
    {
        if (_manager.cancelAllActions)
            return false;
        Tweens.Kill(Transform);
        _manager.isAction = true;
        rigid.Kind = BodyKind.Dynamic;
        _offset = rigid.Position - ToWorld(screenPosition);
        joint.Target = rigid.Position;
        joint.Enabled = true;
        rigid.Frozen |= BodyAxes.Rotation;
        return true;
    }

    protected override void Lead(Vector2 screenPosition)
    {
        if (_manager.cancelAllActions || !_manager.canDragHero)
            return;
        joint.Target = ToWorld(screenPosition) + _offset;
        if (_isThinking)
            _manager.speechBubble.FadeOutWithChildren(_speechBubbleFadeDuration, null);
        _isThinking = false;
        var lean = Calc.Clamp(rigid.Velocity.X, -MaxLean, MaxLean);
        rigid.Angle = Calc.Lerp(Calc.AngleBetween(0, rigid.Angle), lean, FrameEasing.ShareOf(LeanEasing));
    }

    protected override void LetGo(Vector2 screenPosition) => HeroDragEnded();

    private void GoHome()
    {
        Tweens.Kill(Transform);
        (rigid.Velocity, rigid.AngularVelocity, rigid.Angle) = (Vector2.Zero, 0, 0);
        Transform.MoveTo(_manager.initHero.Position, HomeSeconds).OnDone(() =>
        {
            if (!_manager.jumping && !_isThinking)
                _manager.speechBubble.FadeInWithChildren(_speechBubbleFadeDuration);
            _isThinking = true;
        });
    }
}
