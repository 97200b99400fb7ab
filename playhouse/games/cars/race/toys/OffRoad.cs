namespace Playhouse.Games.Cars;

/// <summary>Rough ground that holds the car's wheels down, and shakes its driver.</summary>
public sealed class OffRoad : Component, ITriggerStay
{
    internal float forceDown = -300;

    private const float Bumpy = 15;

    public void OnTriggerStay(Collider other)
    {
        if (other.Get<WheelDropCell>() == null || other.Body is not { } wheel)
            return;
        wheel.AddForce((0, forceDown));
        if (MathF.Abs(wheel.Velocity.X) > Bumpy)
            HeroAnimation.instance?.PlayBadRoad();
    }
}
