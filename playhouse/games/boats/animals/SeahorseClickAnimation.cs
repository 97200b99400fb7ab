namespace Playhouse.Games.Boats;

/// <summary>Forgets, at the end of a seahorse's dance, the boats that came meanwhile.</summary>
public sealed class SeahorseClickAnimation : Component
{
    public void ResetBoatTrigger() => Get<Animator>()!.Reset("isBoatTrigger");
}
