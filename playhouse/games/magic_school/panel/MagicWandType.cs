/*
 * Numbers the wands from 0, so the default value is RedWand, unlike FoodName, whose default is
 * None.
 */
namespace Playhouse.Games.MagicSchool;

public enum MagicWandType
{
    RedWand = 0,
    Orange = 1,
    Yellow = 2,
    Green = 3,
    Cyan = 4,
    Blue = 5,
    Purple = 6,
    Pink = 7,
}
