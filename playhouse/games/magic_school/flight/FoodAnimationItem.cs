namespace Playhouse.Games.MagicSchool;

/// <summary>What the ending shows of a food.</summary>
public sealed record FoodAnimationItem(FoodName foodName, SceneObject food);
