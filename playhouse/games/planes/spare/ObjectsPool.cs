using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

/// <summary>Parks planes and their like, and hands them out one by one.</summary>
public sealed class ObjectsPool : PhysicsObjectPool
{
    protected override bool Park(SceneObject thing)
    {
        if (thing.GetBelow<Body>(Search.All) is not { } body)
        {
            Log.Warn($"There is no rigidbody attached to {thing.Name}");
            return false;
        }
        (body.Kind, body.Frozen) = (BodyKind.Kinematic, BodyAxes.X);
        return true;
    }
}
