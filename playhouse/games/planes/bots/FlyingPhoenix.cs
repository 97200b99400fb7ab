namespace Playhouse.Games.Planes;

/// <summary>The bird of the sun, which turns round as the plane does.</summary>
public sealed class FlyingPhoenix : FollowingBot
{
    private static readonly NameId _orientation = "Orientation";
    private static readonly NameId _turnTrigger = "Turn";

    protected override void UpdateRotation()
    {
        base.UpdateRotation();
        if (_botAnimator is not { } animator || animator.GetInt(_orientation) == FlightSide)
            return;
        animator.Set(_turnTrigger);
        animator.Set(_orientation, FlightSide);
    }
}
