namespace Playhouse.Games.Garage;

/// <summary>A gear of the conveyor.</summary>
/// <param name="speed">Its speed in degrees a second, to the left.</param>
internal sealed record Gear(SceneObject gear, float speed);
