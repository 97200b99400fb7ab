/*
 * Names the foods; EarnedElement appends a member's name to its game's, as in FoodPizza, so
 * renaming one changes a unique name.
 */
namespace Playhouse.Games.MagicSchool;

public enum FoodName
{
    None = 0,
    Pizza = 1,
    Donut = 2,
    IceCream = 3,
    Broccoli = 4,
    Cake = 5,
    Hamburger = 6,
    Pepper = 7,
    CupCake = 8,
}
