namespace Playhouse.Games.Vehicles;

/// <summary>Something on the way makes the hero react.</summary>
public sealed class HeroAnimationSignal : ASignal<HeroAnimationType>;
