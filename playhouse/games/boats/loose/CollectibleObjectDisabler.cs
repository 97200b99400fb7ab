namespace Playhouse.Games.Boats;

/// <summary>Hides a group of things while an island is open.</summary>
public sealed class CollectibleObjectDisabler : OpenSeaObject
{
    internal SceneObject _objects = null!;

    protected override void Leave() => DisableObjects();

    protected override void Return() => EnableObjects();

    public void DisableObjects() => _objects.Active = false;

    public void EnableObjects() => _objects.Active = true;
}
