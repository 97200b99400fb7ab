namespace Playhouse.Games.Vehicles;

/// <summary>How large the things in a plane's trail are: 0 while the plane is hidden.</summary>
public sealed class TrailParticlesScaleSignal : ASignal<float>;
