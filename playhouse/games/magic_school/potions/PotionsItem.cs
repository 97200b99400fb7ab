namespace Playhouse.Games.MagicSchool;

/// <summary>What is shown of a finished potion.</summary>
/// <param name="BgColor">Lies behind it.</param>
public sealed record PotionsItem(PotionColor ItemPotionColor, SceneObject PotionFill, SceneObject BgColor);
