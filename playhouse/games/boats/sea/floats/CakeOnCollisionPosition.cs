namespace Playhouse.Games.Boats;

/// <summary>A cake keeps clear of islands.</summary>
public sealed class CakeOnCollisionPosition : Component, ITriggerEnter
{
    internal float _shiftPositionXValue = 5;

    public void OnTriggerEnter(Collider other)
    {
        if (other.Alive()?.SceneObject.Tag == ConstantsBoat.islandArea)
            Transform.Position = (other.WorldBounds.Max.X + _shiftPositionXValue, Transform.Position.Y, 0);
    }
}
