namespace Playhouse.Games.MagicSchool;

/// <summary>A potion that can be brewed, and the fruits that belong into it.</summary>
/// <param name="Drawing">Of its fill, as in the panel.</param>
internal sealed record PotionRecipe(PotionColor Color, string Drawing, PatternType Pattern)
{
    /// <summary>In the order of the panel.</summary>
    public static PotionRecipe[] All { get; } =
    [
        new(PotionColor.Orange, "potions-orange", PatternType.peasPattern),
        new(PotionColor.Blue, "potions-blue", PatternType.wavesDiagonalPattern),
        new(PotionColor.Yellow, "potions-yellow", PatternType.zigZagPattern),
        new(PotionColor.MixColor, "potions-mix-color", PatternType.stripsHorizontalPattern),
        new(PotionColor.Green, "potions-green", PatternType.stripsVerticalPattern),
        new(PotionColor.Pink, "potions-pink", PatternType.trianglesPattern),
        new(PotionColor.Purple, "potions-purple", PatternType.meshesPattern),
        new(PotionColor.Red, "potions-red", PatternType.speckPattern),
    ];
}
