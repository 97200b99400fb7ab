namespace Playhouse.Games.Boats;

/// <summary>A buoy keeps clear of islands.</summary>
public sealed class Buoy : Component, ITriggerEnter
{
    private const float Shift = 2;

    public void OnTriggerEnter(Collider other)
    {
        if (other.Alive()?.SceneObject.Tag == ConstantsBoat.islandArea)
            Transform.Position = (other.WorldBounds.Max.X + Shift, Transform.Position.Y, 0);
    }
}
