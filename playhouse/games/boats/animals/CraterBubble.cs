namespace Playhouse.Games.Boats;

/// <summary>The area around a crater: a boat that comes into it lets the bubble rise.</summary>
public sealed class CraterBubble : Component, ITriggerEnter
{
    internal Bubble _bubble = null!;

    public void OnTriggerEnter(Collider other)
    {
        if (other.IsBoat())
            _bubble.BubbleRise();
    }
}
