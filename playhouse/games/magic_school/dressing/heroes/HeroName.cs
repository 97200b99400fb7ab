/*
 * Identifies heroes in signals, stored clothes and components, which compare these values.
 */
namespace Playhouse.Games.Dressing;

public enum HeroName
{
    Raccoon = 0,
    Cat = 1,
    Tiger = 2,
    Panda = 3,
    None = 4,
}
