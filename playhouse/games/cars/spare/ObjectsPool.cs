using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Cars;

/// <summary>Parks cars, and hands them out one by one.</summary>
public sealed class ObjectsPool : PhysicsObjectPool
{
    public void InitPool() => ResetPool();

    protected override bool Park(SceneObject car)
    {
        var body = car.Get<Body>()!;
        (body.Kind, body.Frozen) = (BodyKind.Dynamic, BodyAxes.X);
        car.Get<CarMovementSimulator>()!.Enabled = true;
        return true;
    }
}
