namespace Playhouse.Games.Planes;

/// <summary>Flies around the plane for a while.</summary>
public class FollowingBot : Component
{
    public virtual void FlyAwayImmediately() { }
}
