namespace Playhouse.Games.Planes;

/// <summary>The fox in a plane of its own, who greets the pilot once it has come near.</summary>
public sealed class FoxOnPlane : FollowingBot
{
    /// <summary>Moves the fox. The one on this object turns its plane.</summary>
    internal Animator _foxAnimator = null!;
    internal NameId _greetingTrigger = "Greet";

    /// <summary>How near it must have come to its place beside the plane to greet, in units.</summary>
    internal float _greetingDistanceOffset = 1;

    private static readonly NameId MoveDirection = "MoveDirection";

    private bool _hasGreeted;

    public override void Init()
    {
        _hasGreeted = false;
        base.Init();
    }

    protected override void UpdateDistance()
    {
        base.UpdateDistance();
        if (_hasGreeted || MathF.Abs(_currentDistance - _desiredDistance) > _greetingDistanceOffset)
            return;
        _hasGreeted = true;
        _foxAnimator.Set(_greetingTrigger);
    }

    protected override void UpdateRotation()
    {
        base.UpdateRotation();
        _botAnimator?.Set(MoveDirection, FlightSide);
    }
}
