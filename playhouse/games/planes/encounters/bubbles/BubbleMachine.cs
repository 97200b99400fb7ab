using Playhouse.Games.Garage;

namespace Playhouse.Games.Planes;

/// <summary>Sucks in the plane that comes to one of its ends, and lets it out at the other in a soap bubble.</summary>
public sealed class BubbleMachine : Component
{
    internal BubbleMachineTrigger _leftTrigger = null!;
    internal BubbleMachineTrigger _rightTrigger = null!;
    internal Transform _leftStart = null!;
    internal Transform _rightStart = null!;
    internal Transform _leftFinish = null!;
    internal Transform _rightFinish = null!;

    /// <summary>Has the <see cref="PlaneBubbleController"/>.</summary>
    internal SceneObject _planeBubble = null!;
    internal Animator _animator = null!;
    internal NameId _moveRightTrigger = "Right";
    internal NameId _moveLeftTrigger = "Left";

    /// <summary>Seconds from one end to the other.</summary>
    internal float _inflationTime = 1;
    internal SoundClip? _suction;

    private const float _pullingPlaneTime = 0.3f;

    /// <summary>Seconds from the burst until it catches again.</summary>
    private const float Rest = 1;

    private PlaneBubbleController _planeBubbleController = null!;
    private PlaneBehaviour? _planeBehaviour;
    private bool _isPlaneIn;
    private Sequence? _way;

    protected override void OnWake()
    {
        _planeBubbleController = _planeBubble.Get<PlaneBubbleController>()!;
        ListenUntilDestroyed(_planeBubbleController.OnBubbleBurst, StartResetBubbleRing);
    }

    protected override void OnEnable() => ResetBubbleRing();

    protected override void OnDisable()
    {
        CancelDelays();
        _way?.Kill();
        _planeBehaviour.Alive()?.Rescue(this);
        _planeBehaviour = null;
    }

    /// <summary>Takes the plane in at one end, unless it has one already or something else has this one.</summary>
    public void Catch(BubbleMachineTrigger theTrigger, PlaneBehaviour thePlane)
    {
        if (_isPlaneIn || !thePlane.TryHold(this))
            return;
        _isPlaneIn = true;
        _planeBehaviour = thePlane;
        thePlane.DisablePlane(PlaneMode.Slave);
        thePlane.VelocityTarget = 0;
        SwitchTriggers(false);
        if (theTrigger == _leftTrigger)
            Pull(thePlane, _leftStart, _rightFinish, _moveRightTrigger, side: 1);
        else
            Pull(thePlane, _rightStart, _leftFinish, _moveLeftTrigger, side: -1);
    }

    /// <summary>Frees the plane as its bubble bursts, and catches again a moment later.</summary>
    public void StartResetBubbleRing()
    {
        ResetPlane();
        Delay(ResetBubbleRing, Rest);
    }

    public void ResetPlane()
    {
        if (_planeBehaviour.Alive() is { } plane && plane.Release(this))
            plane.EnablePlane(PlaneMode.Autopilot, flightStatusOn: false);
        _planeBehaviour = null;
    }

    private void Pull(PlaneBehaviour plane, Transform start, Transform finish, NameId movement, int side)
    {
        plane.LevelOut(side);
        SoundsPlayer.instance?.PlaySoundOneShot(_suction);
        _way = new Sequence()
            .Append(plane.Transform.MoveTo(start.Position, _pullingPlaneTime).Ease(Ease.Linear))
            .Call(() => _animator.Set(movement))
            .Append(plane.Transform.MoveTo(finish.Position, _inflationTime).Ease(Ease.OutSine))
            .Call(() => _planeBubbleController.InflateBubble(plane.Transform, side));
    }

    private void ResetBubbleRing()
    {
        SwitchTriggers(true);
        _isPlaneIn = false;
        _animator.Reset();
    }

    private void SwitchTriggers(bool isOn) => _leftTrigger.SceneObject.Active = _rightTrigger.SceneObject.Active = isOn;
}
