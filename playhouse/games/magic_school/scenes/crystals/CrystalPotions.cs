namespace Playhouse.Games.MagicSchool;

/// <summary>The eight round potions, their pictures, which are the panel's, and the colour of the light about them.</summary>
internal static class CrystalPotions
{
    public static (PotionColor Color, string Drawing, string Light)[] All =>
    [
        (PotionColor.Orange, "crystals-orange", "#ffbe75"),
        (PotionColor.Blue, "crystals-blue", "#8fd0ff"),
        (PotionColor.Yellow, "crystals-yellow", "#ffe26b"),
        (PotionColor.MixColor, "crystals-mix-color", "#f5c4ff"),
        (PotionColor.Green, "crystals-green", "#b2ec7a"),
        (PotionColor.Pink, "crystals-pink", "#ffa8bf"),
        (PotionColor.Purple, "crystals-purple", "#c4a2ff"),
        (PotionColor.Red, "crystals-red", "#ff9c8f"),
    ];
}
