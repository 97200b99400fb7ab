namespace Playhouse.Games.Vehicles;

/// <summary>Whether a plane draws a trail.</summary>
public sealed class TrailEnableSignal : ASignal<bool>;
