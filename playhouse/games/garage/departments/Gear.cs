namespace Playhouse.Games.Garage;

/// <param name="speed">In degrees a second, to the left.</param>
internal sealed record Gear(SceneObject gear, float speed);
