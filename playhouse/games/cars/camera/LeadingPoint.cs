namespace Playhouse.Games.Cars;

/// <summary>Runs ahead of the car, farther the faster it is: so whoever flies after the point, and is late, keeps one distance.</summary>
internal sealed class LeadingPoint : Component
{
    /// <summary>From the car to who follows, in units.</summary>
    internal float distance;

    /// <summary>By how many seconds he is late.</summary>
    internal float lateness;

    protected override void OnLateFrame()
    {
        if (CarWheel.instance is { } car)
            Transform.LocalPosition = (distance + car.rb2d.Velocity.X * lateness, 0);
    }
}
