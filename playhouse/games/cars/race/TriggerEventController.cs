namespace Playhouse.Games.Cars;

/// <summary>
/// Tells what comes into its trigger and leaves it: each collider of a car by itself. What is to hear of a car once takes
/// <see cref="OfFrontWheel"/>.
/// </summary>
public sealed class TriggerEventController : Component, ITriggerEnter, ITriggerExit
{
    /// <summary>Whose tag, layer, or part of a name it is follows from <see cref="typeCheck"/>.</summary>
    internal string targetObject = ConstantsCars.Car;
    internal TypeCheck typeCheck;
    internal readonly SceneEvent colliderEnter = new();
    internal readonly SceneEvent colliderExit = new();

    private int _targetLayer;

    /// <summary>Tells when a car's front wheel comes and leaves.</summary>
    public static TriggerEventController OfFrontWheel(Action entered, Action? left = null)
    {
        var made = new TriggerEventController { targetObject = ConstantsCars.FrontWheelName, typeCheck = TypeCheck.Name };
        made.colliderEnter.Add(entered);
        if (left != null)
            made.colliderExit.Add(left);
        return made;
    }

    protected override void OnWake() => _targetLayer = ObjectLayers.Find(targetObject);

    public void OnTriggerEnter(Collider other)
    {
        if (IsTarget(other.SceneObject))
            colliderEnter.Raise();
    }

    public void OnTriggerExit(Collider other)
    {
        if (IsTarget(other.SceneObject))
            colliderExit.Raise();
    }

    public void DestroyMainObject() => SceneObject.Destroy();

    public void DestroySceneObject(SceneObject thing) => thing.Destroy();

    private bool IsTarget(SceneObject thing) => typeCheck switch
    {
        TypeCheck.Tag => thing.Tag == targetObject,
        TypeCheck.Name => thing.Name.Contains(targetObject),
        _ => thing.Layer == _targetLayer,
    };
}
