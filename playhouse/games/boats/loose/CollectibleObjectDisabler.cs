namespace Playhouse.Games.Boats;

/// <summary>Hides a group of things while an island is open.</summary>
public sealed class CollectibleObjectDisabler : Component
{
    internal SceneObject _objects = null!;

    protected override void OnStart()
    {
        Island.onOpenAction += DisableObjects;
        Island.onCloseAction += EnableObjects;
    }

    protected override void OnDestroy()
    {
        Island.onOpenAction -= DisableObjects;
        Island.onCloseAction -= EnableObjects;
    }

    public void DisableObjects() => _objects.Active = false;

    public void EnableObjects() => _objects.Active = true;
}
