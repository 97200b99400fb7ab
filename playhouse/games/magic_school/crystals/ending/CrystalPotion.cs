namespace Playhouse.Games.MagicSchool;

/// <summary>The picture of a made potion, and the light behind it.</summary>
public sealed record CrystalPotion(PotionColor ItemPotionColor, SceneObject PotionSprite, SceneObject BgColor);
