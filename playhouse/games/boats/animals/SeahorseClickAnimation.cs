namespace Playhouse.Games.Boats;

/// <summary>Lets a seahorse that has answered the boat forget it.</summary>
public sealed class SeahorseClickAnimation : Component
{
    public void ResetBoatTrigger() => Get<Animator>()!.Reset("isBoatTrigger");
}
