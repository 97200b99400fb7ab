namespace Playhouse.Games.MagicSchool;

/// <summary>The picture of a finished potion, and the light behind it.</summary>
public sealed record PotionsItem(PotionColor ItemPotionColor, SceneObject PotionFill, SceneObject BgColor);
