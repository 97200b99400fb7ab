namespace Playhouse.Games.Boats;

/// <summary>Something at anchor that was placed on an island moves to the open water on its right.</summary>
public abstract class IslandAvoider : Component, ITriggerEnter
{
    /// <summary>Units between the island and its place.</summary>
    private protected abstract float Shift { get; }

    public void OnTriggerEnter(Collider other)
    {
        if (other.Alive()?.SceneObject.Tag == ConstantsBoat.islandArea)
            Transform.Position = (other.WorldBounds.Max.X + Shift, Transform.Position.Y, 0);
    }
}
