namespace Playhouse.Games.Vehicles;

/// <summary>The hero hands a present over.</summary>
public sealed class HeroPresentGiveSignal : ASignal<Transform, bool>;
