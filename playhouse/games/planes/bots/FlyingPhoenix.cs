namespace Playhouse.Games.Planes;

/// <summary>The bird of the sun, which turns round as the plane does.</summary>
public sealed class FlyingPhoenix : FollowingBot
{
    private static readonly NameId _orientation = "Orientation";
    private static readonly NameId _turnTrigger = "Turn";

    protected override void UpdateRotation()
    {
        base.UpdateRotation();
        var orientation = _directionVector.X > 0 ? 1 : -1;
        if (_botAnimator is not { } animator || animator.GetInt(_orientation) == orientation)
            return;
        animator.Set(_turnTrigger);
        animator.Set(_orientation, orientation);
    }
}
