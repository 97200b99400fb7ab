namespace Playhouse.Games.Planes;

/// <summary>Somebody among the stars.</summary>
/// <param name="At">From the middle of the stars.</param>
internal sealed record SpaceFriend(Vector2 At, Flyer Flyer);
