/*
 * Serves potions and crystals alike, so a member added for one is open to the other too.
 */
namespace Playhouse.Games.MagicSchool;

public enum PotionColor
{
    Universal = 0,
    Orange = 1,
    Blue = 2,
    Yellow = 3,
    MixColor = 4,
    Green = 5,
    Pink = 6,
    Purple = 7,
    Cyan = 8,
    Red = 9,
}
