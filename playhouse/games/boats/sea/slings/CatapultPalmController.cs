using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Boats;

/// <summary>A palm that bends like a sling: a boat that is dragged into its top is tied to it, drawn back, and flung away.</summary>
public sealed class CatapultPalmController : Component, ITriggerEnter
{
    /// <summary>Seconds in which a boat is drawn to the top before it is tied.</summary>
    internal float _tieFixedJointDelay = 0.35f;
    internal float _releaseFixedJointDelay = 0.15f;
    internal float _resetCatapultPalmDelay = 0.15f;

    // Units a second that the weakest and the strongest throw give.
    internal float _minBoatForceSpeed = 10;
    internal float _maxBoatForceSpeed = 18;

    /// <summary>Units a second that any throw gives upwards.</summary>
    internal float _lift = 4.5f;

    /// <summary>The top, with a body, a spring that holds it, and a joint for the boat.</summary>
    internal SceneObject _topPointObject = null!;
    internal float _topPointRigidLinearDrag = 5;
    internal float _topPointSpringFreq = 2.5f;

    /// <summary>The boat turns towards it, and flies over it.</summary>
    internal Transform _point4Transform = null!;
    internal float _boatRotationSpeed = 180;

    /// <summary>The room of the top while it is drawn, from its parent. Half of its width is the strongest throw.</summary>
    internal Rect _wideRect;
    internal ParticleEmitter _leavesParticleSystem = null!;
    internal float _forceOverLifeTimeX = 5;
    internal SoundWithSource _sound = null!;

    /// <summary>The palm creaks as its top is drawn out of this area sideways, and again only once it has been back.</summary>
    internal Rect _stretchSoundRect;
    internal int _boatReleaseSoundIndex;
    internal int _stretchSoundIndex = 1;
    internal readonly SceneEvent _stretchEvent = new();
    internal readonly SceneEvent _onThrow = new();

    private const float StraightSpeed = 0.5f;
    private const float Upright = 90;

    /// <summary>Units beyond the aim up to which a boat still flies ahead: it sways there even if nobody draws it.</summary>
    private const float Slack = 1;

    /// <summary>Units from the top at which a boat has left it.</summary>
    private const float Away = 6;

    private CatapultStates _currentState = CatapultStates.Untied;
    private Collider _boxCollider = null!;
    private Transform _topPointTransform = null!;
    private Body _topPointRigidbody = null!;
    private SpringJoint _topPointSpringJoint = null!;
    private FixedJoint _topPointFixedJoint = null!;
    private Tween? _tieBoatTween;
    private Body? _boatRigidbody;
    private bool _psDirectedStraight = true;
    private bool _canPlayStretchSound;

    internal enum CatapultStates
    {
        /// <summary>A boat hangs from it.</summary>
        Tied,

        /// <summary>It waits for one.</summary>
        Untied,

        /// <summary>It has just let one go.</summary>
        Done,
    }

    internal CatapultStates CurrentState => _currentState;

    protected override void OnWake()
    {
        _boxCollider = Get<BoxCollider>()!;
        (_topPointTransform, _topPointRigidbody) = (_topPointObject.Transform, _topPointObject.Get<Body>()!);
        (_topPointSpringJoint, _topPointFixedJoint) = (_topPointObject.Get<SpringJoint>()!, _topPointObject.Get<FixedJoint>()!);
        _stretchEvent.Add(PlayStretchingSound);
        ListenUntilDestroyed(Island.onOpenAction, SetFree);
    }

    protected override void OnEnable() => StartCoroutine(ResetCatapultPalm());

    protected override void OnStep()
    {
        if (_currentState != CatapultStates.Tied)
            return;
        if (BoatDrag.instance is not { isDraging: true })
        {
            UntieBoatFromPalm();
            return;
        }
        EnableStretchSound();
        BoatLookAt(_point4Transform);
        ClampOnDrag();
    }

    protected override void OnPause(bool paused)
    {
        if (paused)
            SetFree();
    }

    protected override void OnDisable() => SetFree();

    protected override void OnDestroy() => _tieBoatTween?.Kill();

    public void OnTriggerEnter(Collider other)
    {
        if (_currentState != CatapultStates.Untied || other.SceneObject.Tag != ConstantsBoat.boatTag
            || BoatDrag.instance is not { isDraging: true } boat || boat.Transform.Position.Y < other.Transform.Position.Y)
            return;
        _boatRigidbody = other.Get<Body>();
        _boxCollider.Enabled = false;
        if (_boatRigidbody is { } body)
        {
            if (body.Velocity.X != StraightSpeed)
                _psDirectedStraight = body.Velocity.X > StraightSpeed;
            PlayParticles(_psDirectedStraight);
        }
        _tieBoatTween?.Kill();
        _tieBoatTween = boat.Transform.MoveTo(_topPointTransform.Position with { Z = boat.Transform.Position.Z }, _tieFixedJointDelay)
            .InSteps().OnDone(TieBoatToPalm);
    }

    public void TieBoatToPalm()
    {
        if (_boatRigidbody.Alive() is not { } boat)
            return;
        // The finger has pulled all the while.
        boat.Velocity = Vector2.Zero;
        _topPointFixedJoint.Connected = boat;
        _topPointFixedJoint.Enabled = true;
        _canPlayStretchSound = true;
        BoatDrag.instance!.Tie();
        _currentState = CatapultStates.Tied;
    }

    public void UntieBoatFromPalm()
    {
        if (_boatRigidbody.Alive() == null)
            return;
        _currentState = CatapultStates.Done;
        StartCoroutine(ReleaseBoat());
    }

    public IEnumerator<Wait> ReleaseBoat()
    {
        yield return Wait.Seconds(_releaseFixedJointDelay);
        _topPointFixedJoint.Enabled = false;
        AddForceToBoat();
        _sound.StopSoundClip();
        _sound.PlaySoundClip(_boatReleaseSoundIndex);
        StartCoroutine(ResetCatapultPalm());
    }

    public IEnumerator<Wait> ResetCatapultPalm()
    {
        yield return Wait.Seconds(_resetCatapultPalmDelay);
        // Otherwise it would be caught again and again.
        yield return Wait.Until(HasBoatLeft);
        BeReady();
    }

    /// <summary>Flings it ahead, or back if it was drawn there on purpose, the harder the farther it is drawn.</summary>
    public void AddForceToBoat()
    {
        if (_boatRigidbody.Alive() is not { } boat)
            return;
        var way = _point4Transform.Position.X - _topPointTransform.Position.X;
        _psDirectedStraight = way >= -Slack;
        var strength = Calc.Lerp(_minBoatForceSpeed, _maxBoatForceSpeed, MathF.Abs(way) / (_wideRect.Width / 2));
        boat.AddImpulse(boat.Mass * new Vector2(_psDirectedStraight ? strength : -strength, _lift));
        PlayParticles(_psDirectedStraight);
        _onThrow.Raise();
    }

    public void BoatLookAt(Transform target)
    {
        if (_boatRigidbody.Alive() is not { } boat)
            return;
        Vector2 way = boat.Transform.Position - target.Position;
        boat.Frozen = BodyAxes.None;
        boat.AddTorque(Calc.AngleBetween(Upright, AngleOf(way)) * _boatRotationSpeed * Clock.FrameTime);
    }

    /// <summary>The top stays in its room, and the boat with it.</summary>
    public void ClampOnDrag()
    {
        Vector2 place = _topPointTransform.LocalPosition;
        Vector2 inRoom = Calc.Clamp(place, _wideRect.Min, _wideRect.Max);
        if (inRoom == place)
            return;
        _topPointTransform.LocalPosition = inRoom;
        _topPointRigidbody.Velocity = Vector2.Zero;
        if (_boatRigidbody.Alive() is not { } boat)
            return;
        // Otherwise the finger's pull would add up until it lets go.
        boat.Velocity = Vector2.Zero;
        boat.Position += inRoom - place;
    }

    public void EnableStretchSound()
    {
        var x = _topPointTransform.LocalPosition.X;
        if (x >= _stretchSoundRect.X && x <= _stretchSoundRect.Right)
            _canPlayStretchSound = true;
        else if (_canPlayStretchSound)
            _stretchEvent.Raise();
    }

    public void PlayStretchingSound()
    {
        _sound.StopSoundClip();
        _sound.PlaySoundClip(_stretchSoundIndex);
        _canPlayStretchSound = false;
    }

    /// <param name="directedStraight">Whether the leaves fly to the right.</param>
    public void PlayParticles(bool directedStraight)
    {
        _leavesParticleSystem.Force = (directedStraight ? _forceOverLifeTimeX : -_forceOverLifeTimeX, _leavesParticleSystem.Force.Y);
        _leavesParticleSystem.Play();
    }

    /// <summary>Lets go of whatever hangs from it.</summary>
    private void SetFree()
    {
        StopCoroutines();
        _tieBoatTween?.Kill();
        BoatDrag.instance?.Untie();
        _topPointFixedJoint.Enabled = false;
        _boxCollider.Enabled = false;
        _currentState = CatapultStates.Done;
        if (SceneObject.ActiveInTree)
            StartCoroutine(ResetCatapultPalm());
    }

    private bool HasBoatLeft() =>
        _boatRigidbody.Alive() is not { } boat || Vector2.Distance(boat.Position, _topPointRigidbody.Position) > Away;

    private void BeReady()
    {
        _topPointRigidbody.Drag = _topPointRigidLinearDrag;
        _topPointSpringJoint.Enabled = true;
        _topPointSpringJoint.Frequency = _topPointSpringFreq;
        _topPointFixedJoint.Enabled = false;
        _topPointFixedJoint.Connected = null;
        _boatRigidbody = null;
        _boxCollider.Enabled = true;
        (_psDirectedStraight, _canPlayStretchSound) = (true, false);
        _currentState = CatapultStates.Untied;
    }

    internal static float AngleOf(Vector2 way) => MathF.Atan2(way.Y, way.X) * 180 / MathF.PI;
}
