namespace Playhouse.Games.Boats;

/// <summary>The fox: a finger carries him about, and once his boat has a hull, a tap or the finger brings him into it.</summary>
public sealed class HeroDrag : HeldTarget, ITriggerEnter, ITriggerExit
{
    internal ConstuctorManager _manager = null!;
    internal float _targetJointFreq = 5;
    internal float _speechBubbleFadeDuration = 0.2f;
    internal float _delayBeforeJump = CrouchSeconds;
    internal float _onDragJumpForce = 0.5f;

    /// <summary>Answers a finger.</summary>
    internal SoundClip? _yelp;

    /// <summary>How far he may be from home, in units, until he no longer stands on the quay and his bubble fades.</summary>
    private const float LeavesHome = 0.3f;
    private const float HomeSeconds = 0.5f;

    /// <summary>His jump from a finger into the boat.</summary>
    internal const float DropSeconds = 0.6f;

    // His jump from the quay into the boat.
    internal const float CrouchSeconds = 0.5f;
    internal const float JumpSeconds = 1;
    private const float JumpHeight = 2;

    // While he is carried he leans into his way, in degrees.
    private const float MaxLean = 30;
    private const float LeanEasing = 0.3f;

    private static readonly NameId _isOnBoatBoolStr = "IsOnBoat";
    private static readonly NameId _isHeld = "IsHeld";
    private static readonly NameId _jumpTriggerStr = "Jump";
    private static readonly NameId _landTriggerStr = "Land";
    private static readonly NameId _greet = "Greet";
    private static readonly PerRun<HeroDrag?> _instance = new();

    private Animator _animator = null!;
    private Body rigid = null!;
    private TargetJoint joint = null!;
    private Vector2 _offset;
    private Sequence? _heroJumpToBoatSequence;

    /// <summary>The child has called him while a part or the conveyor moved: he comes right after that.</summary>
    private bool _isCalled;

    /// <summary>His bubble is there, or on its way.</summary>
    private bool _isThinking = true;

    public static HeroDrag? instance => _instance.Value.Alive();

    /// <summary>He is over the small boat.</summary>
    public bool isPosition { get; private set; }

    private protected override int Priority => 10;

    /// <summary>However long a press takes, it calls him, unless it leads him away.</summary>
    public override float ClickSeconds => float.PositiveInfinity;

    protected override void OnWake()
    {
        _instance.Value = this;
        joint = SceneObject.Add(new TargetJoint { Enabled = false, Frequency = _targetJointFreq });
        (rigid, _animator) = (Get<Body>()!, SceneObject.GetBelow<Animator>(Search.All)!);
    }

    protected override void OnFrame()
    {
        if (!_isCalled || _manager.isAction)
            return;
        _isCalled = false;
        if (_manager.canJumpToBoat && _manager.HasMoreThanHull)
            JumpToBoat();
    }

    protected override void OnDestroy() => _heroJumpToBoatSequence?.Kill();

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
            Greet();
        else
            JumpToBoat();
    }

    public void Greet() => _animator.Set(_greet);

    /// <summary>Sends him into the boat, if a finger has led him there and it may be boarded, and home otherwise.</summary>
    public void HeroDragEnded()
    {
        PutDown();
        _manager.isAction = false;
        if (_manager.canJumpToBoat && (isPosition || _manager._side.Contains(joint.Target)))
            JumpToBoat();
        else
            GoHome();
    }

    /// <summary>Lets him jump between the sides of the hull, so that he sits in it.</summary>
    public void JumpToBoat()
    {
        _manager.isAction = _manager.cancelAllActions = _manager.jumping = true;
        _manager.canDragHero = _manager.canJumpToBoat = false;
        _manager.speechBubble.OnIslandClose();
        _heroJumpToBoatSequence?.Kill();
        Tweens.Kill(Transform);
        _animator.Set(_isOnBoatBoolStr, true);
        var isOnQuay = !IsAway(Transform.Position);
        _animator.Set(isOnQuay ? _jumpTriggerStr : _landTriggerStr);
        _heroJumpToBoatSequence = new Sequence();
        if (isOnQuay)
            _heroJumpToBoatSequence.Interval(_delayBeforeJump);
        _heroJumpToBoatSequence.Call(() => SceneObject.SetParent(_manager.heroPos!.SceneObject))
            .Append(isOnQuay
                ? Transform.JumpLocalTo(Vector3.Zero, JumpHeight, 1, JumpSeconds).Ease(Ease.OutSine)
                : Transform.JumpLocalTo(Vector3.Zero, _onDragJumpForce, 1, DropSeconds))
            .Call(() =>
            {
                _manager.jumping = false;
                _manager.IslandClose();
            });
    }

    /// <summary>He stands where he stood at first, at once, and nothing holds him.</summary>
    internal void ComeHome()
    {
        _heroJumpToBoatSequence?.Kill();
        Tweens.Kill(Transform);
        ForgetTouch();
        PutDown();
        _isCalled = false;
        SceneObject.SetParent(_manager.initHero.Parent!.SceneObject);
        (Transform.LocalPosition, Transform.LocalRotation) = (_manager.initHero.LocalPosition, Quaternion.Identity);
        _isThinking = true;
    }

    protected override bool Take(Vector2 screenPosition)
    {
        if (_manager.cancelAllActions)
            return false;
        _yelp?.PlayOnce();
        if (_manager.isAction)
        {
            Greet();
            _isCalled = true;
            return false;
        }
        Tweens.Kill(Transform);
        _manager.isAction = true;
        _animator.Set(_isHeld, true);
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
        var goal = ToWorld(screenPosition) + _offset;
        if (_isThinking && IsAway(goal))
        {
            _manager.speechBubble.FadeOutWithChildren(_speechBubbleFadeDuration, null);
            _isThinking = false;
        }
        joint.Target = goal;
        var lean = Calc.Clamp(-rigid.Velocity.X, -MaxLean, MaxLean);
        rigid.Angle = Calc.Lerp(Calc.AngleBetween(0, rigid.Angle), lean, FrameEasing.ShareOf(LeanEasing));
    }

    protected override void Release(Vector2 screenPosition) => HeroDragEnded();

    private bool IsAway(Vector2 place) => Vector2.Distance(place, _manager.initHero.Position) > LeavesHome;

    private void PutDown()
    {
        _animator.Set(_isHeld, false);
        joint.Enabled = false;
        rigid.Frozen &= ~BodyAxes.Rotation;
        rigid.Stop();
        rigid.Kind = BodyKind.Kinematic;
    }

    private void GoHome()
    {
        Tweens.Kill(Transform);
        rigid.Angle = 0;
        Transform.MoveTo(_manager.initHero.Position, HomeSeconds).OnDone(() =>
        {
            if (!_manager.jumping && !_isThinking)
                _manager.speechBubble.FadeInWithChildren(_speechBubbleFadeDuration);
            _isThinking = true;
        });
    }
}
