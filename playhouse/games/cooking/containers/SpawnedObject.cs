using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>A food that lies ready, with the numbers that it is known by.</summary>
public sealed record SpawnedObject(IObjectIdentifier Identifier, SceneObject SceneObject);
