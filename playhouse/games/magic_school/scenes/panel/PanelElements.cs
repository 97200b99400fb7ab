namespace Playhouse.Games.MagicSchool;

/// <summary>All elements, in the order of the panel, and their drawings.</summary>
internal static class PanelElements
{
    public static (BaseElement Element, string Drawing)[] Make() =>
    [
        (new PotionsElement { _elementType = PotionColor.Orange }, "potions-orange"),
        (new PotionsElement { _elementType = PotionColor.Blue }, "potions-blue"),
        (new PotionsElement { _elementType = PotionColor.Yellow }, "potions-yellow"),
        (new PotionsElement { _elementType = PotionColor.MixColor }, "potions-mix-color"),
        (new PotionsElement { _elementType = PotionColor.Green }, "potions-green"),
        (new PotionsElement { _elementType = PotionColor.Pink }, "potions-pink"),
        (new PotionsElement { _elementType = PotionColor.Purple }, "potions-purple"),
        (new PotionsElement { _elementType = PotionColor.Red }, "potions-red"),

        (new CrystalElement { _elementType = PotionColor.Orange }, "crystals-orange"),
        (new CrystalElement { _elementType = PotionColor.Blue }, "crystals-blue"),
        (new CrystalElement { _elementType = PotionColor.Yellow }, "crystals-yellow"),
        (new CrystalElement { _elementType = PotionColor.MixColor }, "crystals-mix-color"),
        (new CrystalElement { _elementType = PotionColor.Green }, "crystals-green"),
        (new CrystalElement { _elementType = PotionColor.Pink }, "crystals-pink"),
        (new CrystalElement { _elementType = PotionColor.Purple }, "crystals-purple"),
        (new CrystalElement { _elementType = PotionColor.Red }, "crystals-red"),

        (new MagicWandElement { _elementType = MagicWandType.RedWand }, "magic-wand-red-wand"),
        (new MagicWandElement { _elementType = MagicWandType.Orange }, "magic-wand-orange"),
        (new MagicWandElement { _elementType = MagicWandType.Yellow }, "magic-wand-yellow"),
        (new MagicWandElement { _elementType = MagicWandType.Green }, "magic-wand-green"),
        (new MagicWandElement { _elementType = MagicWandType.Cyan }, "magic-wand-cyan"),
        (new MagicWandElement { _elementType = MagicWandType.Blue }, "magic-wand-blue"),
        (new MagicWandElement { _elementType = MagicWandType.Purple }, "magic-wand-purple"),
        (new MagicWandElement { _elementType = MagicWandType.Pink }, "magic-wand-pink"),

        (new FoodElement { _elementType = FoodName.Pizza }, "food-pizza"),
        (new FoodElement { _elementType = FoodName.Donut }, "food-donut"),
        (new FoodElement { _elementType = FoodName.IceCream }, "food-ice-cream"),
        (new FoodElement { _elementType = FoodName.Broccoli }, "food-broccoli"),
        (new FoodElement { _elementType = FoodName.Cake }, "food-cake"),
        (new FoodElement { _elementType = FoodName.Hamburger }, "food-hamburger"),
        (new FoodElement { _elementType = FoodName.Pepper }, "food-pepper"),
        (new FoodElement { _elementType = FoodName.CupCake }, "food-cup-cake"),
    ];
}
