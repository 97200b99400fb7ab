namespace Playhouse.Games.Planes;

/// <summary>Lets a finger touch a spawned thing.</summary>
public sealed class EnableTouchDrag : Component
{
    internal SceneObject _touchableObject = null!;

    /// <summary>The mask of the one layer that fingers feel.</summary>
    internal int _layer = 1 << Layers.SkyToys;

    protected override void OnWake() => _touchableObject.Layer = int.Log2(_layer);

    /// <summary>Tells the spawned thing that it was touched.</summary>
    public void UpdateSpawnedObject() => SceneObject.GetAbove<SpawnedObject>()?.OnItemTouched();
}
