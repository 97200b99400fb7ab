namespace Playhouse.Games.Cars;

/// <summary>Follows the car, from farther back the faster it is.</summary>
public sealed class CameraTrack : Component
{
}
