namespace Playhouse.Games.Cars;

/// <summary>Takes speed from the car whenever its strand catches one of the wheels.</summary>
public sealed class GooSlowdownCar : Component
{
    internal float slowDownMultiplier = 0.5f;

    private GooSegment? _strand;
    private bool _isSlowedDown;

    protected override void OnWake() => _strand = Get<GooSegment>();

    protected override void OnFrame()
    {
        var isCaught = _strand is { IsOnCar: true };
        if (isCaught && !_isSlowedDown && CarWheel.instance is { } car)
            car.rb2d.Velocity *= slowDownMultiplier;
        _isSlowedDown = isCaught;
    }
}
