namespace Playhouse.Games.Vehicles;

/// <summary>The trail of a plane takes other colors.</summary>
public sealed class TrailColorChangeSignal : ASignal<Gradient>;
