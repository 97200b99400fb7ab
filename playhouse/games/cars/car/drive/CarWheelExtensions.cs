namespace Playhouse.Games.Cars;

/// <summary>How a car stands on its wheels.</summary>
internal static class CarWheelExtensions
{
    // In degrees a second.
    private const float Push = 55;

    /// <summary>Lifts its nose, so that it rocks on its springs.</summary>
    public static void Rock(this CarWheel drive) => drive.rb2d.AngularVelocity = Push;

    /// <summary>It greets a finger, and so does its driver.</summary>
    public static void Honk(this CarWheel drive)
    {
        drive.Get<CarSounds>()?.PlaySpecSound();
        drive.Rock();
        drive.heroAnimation.Alive()?.Get<HeroTap>()?.Play("Hello");
    }

    /// <summary>How high the point is at which the lowest wheel touches the ground, from the car's middle.</summary>
    public static float LowestPoint(this CarWheel drive)
    {
        var lowest = float.PositiveInfinity;
        foreach (var joint in drive.wheels)
            lowest = MathF.Min(lowest, LowestPoint(joint.Connected!.SceneObject));
        return lowest;
    }

    private static float LowestPoint(SceneObject wheel) =>
        wheel.Transform.LocalPosition.Y - (wheel.Get<CircleCollider>()?.Radius ?? 0) * wheel.Transform.Scale.Y;
}
