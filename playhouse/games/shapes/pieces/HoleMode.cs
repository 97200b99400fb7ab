/*
 * Tells what a hole is doing; Fly starts only from None.
 */
namespace Playhouse.Games.Shapes;

public enum HoleMode
{
    None,
    Appear,
    Fly,
    Disappear,
}
