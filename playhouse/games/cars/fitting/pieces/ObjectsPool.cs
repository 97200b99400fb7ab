namespace Playhouse.Games.Cars;

/// <summary>Parks cars, and hands them out one by one.</summary>
public sealed class ObjectsPool : Component
{
    internal SceneObject[] poolObjects = [];

    private readonly Queue<SceneObject> _poolObjectsQueue = [];

    public int objectsCount => _poolObjectsQueue.Count;

    protected override void OnWake() => InitPool();

    /// <summary>Takes back those that were handed out, too.</summary>
    public void InitPool()
    {
        _poolObjectsQueue.Clear();
        foreach (var car in poolObjects)
        {
            car.SetParent(SceneObject);
            car.Transform.LocalPosition = Vector3.Zero;
            car.Active = false;
            var body = car.Get<Body>()!;
            (body.Kind, body.Frozen) = (BodyKind.Dynamic, BodyAxes.X);
            car.Get<CarMovementSimulator>()!.Enabled = true;
            _poolObjectsQueue.Enqueue(car);
        }
    }

    /// <summary>Only while <see cref="objectsCount"/> isn't 0.</summary>
    public SceneObject Pop()
    {
        var car = _poolObjectsQueue.Dequeue();
        car.SetParent(null);
        car.Active = true;
        return car;
    }

    public void ResetPool() => InitPool();
}
