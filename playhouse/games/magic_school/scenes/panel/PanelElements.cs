/*
 * Makes the panel's elements afresh on each call: potions, crystals, wands, then foods. That order
 * reaches the strip unchanged.
 */
namespace Playhouse.Games.MagicSchool;

/// <summary>All elements, in the order of the panel.</summary>
internal static class PanelElements
{
    /// <summary>
    /// Crystals are built from this list too, so a colour left out here is missing from both
    /// groups.
    /// </summary>
    public static PotionColor[] Potions =>
        [.. Enum.GetValues<PotionColor>().Where(color => color is not (PotionColor.Universal or PotionColor.Cyan))];

    public static FoodName[] Foods => [.. Enum.GetValues<FoodName>().Where(food => food != FoodName.None)];

    public static BaseElement[] Make() =>
    [
        .. Potions.Select(color => new PotionsElement { _elementType = color }),
        .. Potions.Select(color => new CrystalElement { _elementType = color }),
        .. Enum.GetValues<MagicWandType>().Select(wand => new MagicWandElement { _elementType = wand }),
        .. Foods.Select(food => new FoodElement { _elementType = food }),
    ];
}
