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
        foreach (var (middle, pupil, radius) in eyes)
        {
            // From the middle: a pupil that counts from itself would swing to and fro before a car that is near.
            Vector2 way = car.Position - middle.Position;
            pupil.Position = middle.Position + (Vector3)Calc.ClampLength(way, radius);
        }
    }
}
