namespace Playhouse.Games.MagicSchool;

/// <summary>The eight round potions and their pictures, which are the panel's.</summary>
internal static class CrystalPotions
{
    public static (PotionColor Color, string Drawing)[] All =>
    [
        (PotionColor.Orange, "crystals-orange"),
        (PotionColor.Blue, "crystals-blue"),
        (PotionColor.Yellow, "crystals-yellow"),
        (PotionColor.MixColor, "crystals-mix-color"),
        (PotionColor.Green, "crystals-green"),
        (PotionColor.Pink, "crystals-pink"),
        (PotionColor.Purple, "crystals-purple"),
        (PotionColor.Red, "crystals-red"),
    ];
}
