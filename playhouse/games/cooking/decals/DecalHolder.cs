using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>A mark, and the numbers of what leaves it.</summary>
public readonly record struct DecalHolder(IdentifiersData IdentifiersData, SceneObject DecalTemplate);
