namespace Playhouse.Games.Cars;

/// <summary>An eye whose pupil moves about its middle.</summary>
/// <param name="radiusOfMovement">In units of the world.</param>
public sealed record Eye(Transform eyeParent, Transform eye, float radiusOfMovement);
