namespace Playhouse.Games.MagicSchool;

/// <summary>A potion that can be brewed, and the fruits that belong into it.</summary>
internal sealed record PotionRecipe(PotionColor Color, PatternType Pattern)
{
    /// <summary>In the order of the panel.</summary>
    public static PotionRecipe[] All { get; } =
    [
        new(PotionColor.Orange, PatternType.peasPattern),
        new(PotionColor.Blue, PatternType.wavesDiagonalPattern),
        new(PotionColor.Yellow, PatternType.zigZagPattern),
        new(PotionColor.MixColor, PatternType.stripsHorizontalPattern),
        new(PotionColor.Green, PatternType.stripsVerticalPattern),
        new(PotionColor.Pink, PatternType.trianglesPattern),
        new(PotionColor.Purple, PatternType.meshesPattern),
        new(PotionColor.Red, PatternType.speckPattern),
    ];
}
