namespace Playhouse.Games.Cars;

/// <summary>Takes speed from the car whenever the end of its strand sticks to one of the wheels.</summary>
public sealed class GooSlowdownCar : Component
{
    internal float slowDownMultiplier = 0.5f;

    private bool _isSlowedDown;

    protected override void OnFrame()
    {
        var isStuck = Get<GooSegment>() is { IsEndOnCar: true };
        if (isStuck && !_isSlowedDown && CarWheel.instance is { } car)
            car.rb2d.Velocity *= slowDownMultiplier;
        _isSlowedDown = isStuck;
    }
}
