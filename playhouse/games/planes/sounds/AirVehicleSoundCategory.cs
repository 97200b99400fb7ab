using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

/// <summary>How a plane's engine sounds in one way of flying.</summary>
public sealed record AirVehicleSoundCategory(AirVehicleFlyingState FlyingState, SoundClip? Sound, bool Loop);
