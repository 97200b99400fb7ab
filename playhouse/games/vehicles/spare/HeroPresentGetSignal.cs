namespace Playhouse.Games.Vehicles;

/// <summary>The hero has got a present.</summary>
public sealed class HeroPresentGetSignal : ASignal<int>;
