using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

public sealed record SpawnedObject(IObjectIdentifier Identifier, SceneObject SceneObject);
