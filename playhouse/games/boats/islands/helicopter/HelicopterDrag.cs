namespace Playhouse.Games.Boats;

/// <summary>The helicopter, which a finger drags through the sky while the camera follows. Let go on its pad, it lands.</summary>
public sealed partial class HelicopterDrag : Component, IDragTouchable, IContactEnter, IContactStay
{
    /// <summary>The share of the way to the finger that the joint's target covers in a frame, across and up.</summary>
    internal Vector2 _speed = (0.2f, 0.5f);
    internal Animator _animator = null!;

    /// <summary>It has come down on its pad, and may still leave it.</summary>
    internal readonly SceneEvent _onTouchdown = new();

    /// <summary>It has rested there without a finger, and its rotor stops.</summary>
    internal readonly SceneEvent _onLanded = new();

    private const int Nobody = -1;
    private const float LandingSeconds = 0.5f;

    /// <summary>Seconds for which it flies on to the finger's last place after a quick drag.</summary>
    private const float GlideSeconds = 1.2f;

    /// <summary>Seconds for which it flies by itself to a place that it is sent to.</summary>
    private const float FlightSeconds = 2.5f;

    /// <summary>Seconds in which it rises from its pad, before it comes down where it parks.</summary>
    private const float RiseSeconds = 0.8f;

    /// <summary>How high above its parking place it flies before it comes down there.</summary>
    private const float RiseHeight = 2.2f;

    /// <summary>Nearer than this to the finger's last place, it has arrived.</summary>
    private const float Near = 0.5f;

    /// <summary>How far its skids, which press a little on the pad, are below its middle.</summary>
    private const float SkidDepth = 1.25f;

    /// <summary>The distance from the middle of the pad to that of a helicopter with one skid on it.</summary>
    private const float PadReach = 2.7f;

    /// <summary>The least upward part of the contact's normal on the pad. Against the pad's edge it goes on flying.</summary>
    private const float MinSupport = 0.7f;

    /// <summary>Swings a second: the higher, the faster it comes.</summary>
    private const float JointFrequency = 1;

    /// <summary>The farthest that the joint's target may be ahead: it flies to the clouds, and doesn't leap.</summary>
    private const float LongestPull = 2.4f;

    // Forces that act for one step.
    private const float LiftOff = 24;
    private const float Hop = 16;

    /// <summary>Seconds between the pushes that let it drift after the take-off.</summary>
    private const float PushPause = 2;

    // Degrees.
    private const float MaxLean = 45;
    private const float LeanEasing = 0.5f;
    private const float UprightSeconds = 2;

    private static readonly NameId _run = "Run";
    private static readonly NameId _laughs = "Laughs";

    private Vector3 _initLocalPosition;
    private Body _rigid = null!;
    private TargetJoint _joint = null!;
    private int _touchId = Nobody;
    private float _takenTime;
    private Vector2 _offset;

    /// <summary>Where it flies on to without a finger.</summary>
    private Vector2? _goal;
    private Tween? _turning;

    /// <summary>Seconds that it must still stand on the pad until it has landed.</summary>
    private float exitDuration = LandingSeconds;

    /// <summary>It is in the air, and a finger may take it along.</summary>
    public bool _isTouchable { get; private set; }

    /// <summary>A finger has it, for longer than a tap.</summary>
    public bool IsCarried => _touchId != Nobody && Clock.Time - _takenTime > HeldFinger.SlowClickDelayMax;

    /// <summary>Its rotor turns.</summary>
    public bool IsRotorOn { get; private set; }

    private static Collider? Ceiling => BoatSceneController.instance?.topCollider;

    protected override void OnWake()
    {
        _initLocalPosition = Transform.LocalPosition;
        (_rigid, _joint) = (Get<Body>()!, Get<TargetJoint>()!);
        _rigid.UsesContinuousCollision = true;
        _joint.Frequency = JointFrequency;
    }

    protected override void OnFrame()
    {
        if (_goal is { } goal)
            DrawTo(goal);
    }

    protected override void OnDestroy() => StopTurning();

    public bool IsEnabled() => Enabled;

    public void OnTouchBegan(Vector3 screenPosition, int fingerId)
    {
        if (!_isTouchable || _touchId != Nobody)
            return;
        (_touchId, _takenTime) = (fingerId, Clock.Time);
        TakeHold();
        _offset = _rigid.Position - ToWorld(screenPosition);
    }

    public void OnTouchMoved(Vector3 screenPosition, int fingerId)
    {
        // The finger may have come before the take-off.
        OnTouchBegan(screenPosition, fingerId);
        if (_isTouchable && fingerId == _touchId)
            DrawTo(ToWorld(screenPosition) + _offset);
    }

    public void OnTouchEnded(Vector3 screenPosition, int fingerId)
    {
        if (fingerId != _touchId)
            return;
        _touchId = Nobody;
        var goal = ToWorld(screenPosition) + _offset;
        if (Vector2.Distance(goal, _rigid.Position) < Near)
        {
            Drift();
            return;
        }
        _goal = goal;
        Delay(Drift, GlideSeconds);
    }

    public void OnClick() { }

    public void OnContactEnter(Contact contact)
    {
        if (!_isTouchable || !IsPad(contact))
            return;
        exitDuration = LandingSeconds;
        if (StandsOn(contact))
            _onTouchdown.Raise();
    }

    public void OnContactStay(Contact contact)
    {
        // A toy below it would keep it from its pad for ever.
        if (contact.Normal.Y > 0 && contact.Other.Get<ObjectDrag>() != null)
            Get<Collider>()!.Ignore(contact.Other);
        if (!_isTouchable || !IsPad(contact) || !StandsOn(contact))
            return;
        Vector2 pad = contact.Other.Transform.Position;
        if (_touchId != Nobody || _goal is { } goal && LeadsAway(goal - pad))
        {
            exitDuration = LandingSeconds;
            return;
        }
        SettleOn(pad);
        exitDuration -= Clock.FrameTime;
        if (exitDuration < 0)
            LandOn(pad);
    }

    /// <summary>
    /// Lifts off, and drifts about until a finger takes it: over the pad, below all that floats in the sky. During the feast on the pad it
    /// flies on.
    /// </summary>
    public void EnterHelicopter()
    {
        CancelDelays();
        exitDuration = LandingSeconds;
        Ceiling?.SceneObject.Active = false;
        _isTouchable = true;
        LetGo();
        Run(true);
        _rigid.Velocity = Vector2.Zero;
        _rigid.AddForce((0, LiftOff));
        Delay(() => Push(15, 40), PushPause);
        Delay(() => Push(-20, 10), 2 * PushPause);
        Delay(() => Push(-10, 15), 3 * PushPause);
    }

    /// <summary>Parks it, and gives the sea its camera and its ceiling back.</summary>
    public void OnExit()
    {
        Rest();
        Transform.LocalPosition = _initLocalPosition;
        Ceiling?.SceneObject.Active = true;
        UnlinkCamera();
    }

    public void Exit() => Island.CloseIsland();

    public void Laugh() => _animator.Set(_laughs);

    /// <summary>Goes there by itself, unless a finger has it.</summary>
    public void FlyTo(Vector2 place)
    {
        if (_touchId != Nobody)
            return;
        TakeHold();
        _goal = place;
        Delay(Drift, FlightSeconds);
    }

    /// <summary>Flies from its pad back to where it parks.</summary>
    public void FlyHome()
    {
        Vector2 home = Transform.Parent!.ToWorld(_initLocalPosition);
        Run(true);
        FlyTo(home + (0, RiseHeight));
        Delay(() => _goal = home, RiseSeconds);
    }

    /// <summary>A little higher, as at a tap.</summary>
    public void HopUp()
    {
        if (_touchId == Nobody)
            LetGo();
        _rigid.AddForce((0, Hop));
    }

    private static bool IsPad(Contact contact) => contact.Other.SceneObject.Name == ConstantsBoat.helicopterExit;

    private static bool StandsOn(Contact contact) => contact.Normal.Y > MinSupport;

    /// <summary>Whether a goal, seen from the pad, lies beside or above it.</summary>
    private static bool LeadsAway(Vector2 goal) => MathF.Abs(goal.X) > PadReach || goal.Y > PadReach;

    /// <summary>From now on its joint leads it.</summary>
    private void TakeHold()
    {
        CancelDelays();
        StopTurning();
        _goal = null;
        _joint.Target = _rigid.Position;
        _joint.Enabled = true;
    }

    private void DrawTo(Vector2 goal)
    {
        var target = new Vector2(
            Calc.Lerp(_joint.Target.X, goal.X, FrameEasing.ShareOf(_speed.X)),
            Calc.Lerp(_joint.Target.Y, goal.Y, FrameEasing.ShareOf(_speed.Y)));
        var pull = target - _rigid.Position;
        _joint.Target = _rigid.Position + pull * (LongestPull / MathF.Max(pull.Length, LongestPull));
        var lean = Calc.Clamp(-_rigid.Velocity.X, -MaxLean, MaxLean);
        _rigid.Angle = Calc.Lerp(_rigid.Angle, lean, FrameEasing.ShareOf(LeanEasing));
    }

    private void Drift()
    {
        LetGo();
        StopTurning();
        _turning = _rigid.TurnTo(0, UprightSeconds);
    }

    /// <summary>Slides to the middle of the pad, onto its heart.</summary>
    private void SettleOn(Vector2 pad)
    {
        CancelDelays();
        _goal = null;
        _joint.Target = pad + (0, SkidDepth);
        _joint.Enabled = true;
    }

    private void LandOn(Vector2 pad)
    {
        Rest();
        SettleOn(pad);
        _onLanded.Raise();
    }

    /// <summary>Its rotor stops, and no finger takes it along.</summary>
    private void Rest()
    {
        CancelDelays();
        StopTurning();
        LetGo();
        Transform.LocalRotation = Quaternion.Identity;
        _rigid.Stop();
        _isTouchable = false;
        Run(false);
    }

    private void Run(bool value)
    {
        IsRotorOn = value;
        _animator.Set(_run, value);
    }

    /// <summary>A random force to the right, or to the left where it is negative.</summary>
    private void Push(float least, float most) => _rigid.AddForce((Chance.Range(least, most), 0));

    private void LetGo()
    {
        _touchId = Nobody;
        _goal = null;
        _joint.Enabled = false;
    }

    private void StopTurning() => _turning?.Kill();

    private static Vector2 ToWorld(Vector3 screenPosition) => Camera.Main!.ToWorld(screenPosition);
}
