namespace Playhouse.Games.Cars;

// In snow the wheels leave tracks instead of dust.
public sealed partial class CarWheel
{
    private static bool IsInSnow => ScenesManager.instance is { IsChristmasScene: true };

    private void AddSnowTracks()
    {
        if (IsInSnow)
            (Get<CarWheelSleighActivator>() ?? SceneObject.Add(new CarWheelSleighActivator())).AddSleighTracks();
    }

    /// <summary>Whatever switches the drive off for a moment during a race leaves them.</summary>
    private void RemoveSnowTracks()
    {
        if (!IsInSnow)
            Get<CarWheelSleighActivator>()?.RemoveSleighTracks();
    }
}
