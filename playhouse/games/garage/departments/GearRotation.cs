namespace Playhouse.Games.Garage;

/// <summary>Turns the gears of the conveyor while it runs.</summary>
public sealed class GearRotation : Component
{
    internal Gear[] gears = [];
    internal bool isAnimate;

    /// <summary>The conveyor runs towards the previous department.</summary>
    internal bool isBackwards;

    protected override void OnFrame()
    {
        if (!isAnimate)
            return;
        foreach (var (gear, speed) in gears)
            gear.Transform.Angle += Clock.FrameTime * (isBackwards ? -speed : speed);
    }
}
