namespace Playhouse.Games.Boats;

/// <summary>A crater whose bubble rises when a boat sails over it.</summary>
public sealed class CraterBubble : Component, ITriggerEnter
{
    internal Bubble _bubble = null!;

    public void OnTriggerEnter(Collider other)
    {
        if (other.Alive()?.SceneObject.Tag == ConstantsBoat.boatTag)
            _bubble.BubbleRise();
    }
}
