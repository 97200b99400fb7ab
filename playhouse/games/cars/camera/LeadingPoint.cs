namespace Playhouse.Games.Cars;

/// <summary>
/// Runs ahead of the car, farther the faster the camera is: so whoever flies after the point, and is late, keeps one place in the
/// picture, also while a finger carries the car to its right edge.
/// </summary>
internal sealed class LeadingPoint : Component
{
    /// <summary>From the car to who follows, in units.</summary>
    internal float distance;

    /// <summary>From who follows to the picture's right edge, in units, at the least.</summary>
    internal float room;

    /// <summary>By how many seconds he is late.</summary>
    internal float lateness;

    private float? _lastEye;

    protected override void OnLateFrame()
    {
        if (CarWheel.instance is not { } car || Camera.Main is not { } camera || Clock.FrameTime <= 0)
            return;
        var (eye, place) = (camera.Transform.Position, car.Transform.Position);
        var speed = (eye.X - (_lastEye ?? eye.X)) / Clock.FrameTime;
        _lastEye = eye.X;
        var farthest = eye.X + camera.HalfSizeAt(place.Z - eye.Z).X - room - place.X;
        Transform.LocalPosition = (MathF.Min(distance, farthest) + speed * lateness, 0);
    }
}
