namespace Playhouse.Games.Garage;

/// <param name="coloringObject">Shown in the chosen color.</param>
/// <param name="pattern">Lies over it, and stays visible on white too.</param>
internal sealed record ColoringObjects(SpriteRenderer coloringObject, SpriteRenderer? pattern = null);
