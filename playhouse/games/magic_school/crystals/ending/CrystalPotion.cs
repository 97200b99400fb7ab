namespace Playhouse.Games.MagicSchool;

/// <summary>What shows that a potion of this colour was made.</summary>
public sealed record CrystalPotion(PotionColor ItemPotionColor, SceneObject PotionSprite, SceneObject BgColor);
