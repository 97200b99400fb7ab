/*
 * Takes the car once at the start and, in each frame while it is alive, has the listed eyes look
 * at its position.
 */
using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Cars;

/// <summary>Eyes that follow the car.</summary>
public sealed class StalkingEye : Component
{
    internal Eye[] eyes = [];

    private Transform? _car;

    protected override void OnStart() => _car = CarWheel.instance?.Transform;

    protected override void OnFrame()
    {
        if (_car.Alive() is not { } car)
            return;
        foreach (var eye in eyes)
            eye.LookAt(car.Position);
    }
}
