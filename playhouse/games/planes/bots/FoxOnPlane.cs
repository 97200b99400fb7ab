namespace Playhouse.Games.Planes;

/// <summary>The fox in a plane of its own, who greets the pilot once it has come near.</summary>
public sealed class FoxOnPlane : FollowingBot
{
    /// <summary>That of the fox.</summary>
    internal Animator _foxAnimator = null!;
    internal NameId _greetingTrigger = "Greet";

    /// <summary>From where it flies, at which it greets.</summary>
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
        _botAnimator?.Set(MoveDirection, _directionVector.X > 0 ? 1 : -1);
    }
}
