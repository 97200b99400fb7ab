namespace Playhouse.Games.Boats;

/// <param name="linkPositionMultiplier">The share of the island's way that it goes.</param>
internal readonly record struct SubIslandWithOffset(
    SceneObject subIslandObject, Vector2 linkPositionMultiplier, bool canChangeByX, bool canChangeByY);
