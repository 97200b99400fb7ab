namespace Playhouse.Games.MagicSchool;

/// <summary>The eight round potions, and the color of the light about each.</summary>
internal static class CrystalPotions
{
    public static (PotionColor Color, string Light)[] All =>
    [
        (PotionColor.Orange, "#ffbe75"),
        (PotionColor.Blue, "#8fd0ff"),
        (PotionColor.Yellow, "#ffe26b"),
        (PotionColor.MixColor, "#f5c4ff"),
        (PotionColor.Green, "#b2ec7a"),
        (PotionColor.Pink, "#ffa8bf"),
        (PotionColor.Purple, "#c4a2ff"),
        (PotionColor.Red, "#ff9c8f"),
    ];
}
