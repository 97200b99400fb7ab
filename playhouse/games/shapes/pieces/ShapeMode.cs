/*
 * Tells what a shape is doing; Return leads back to Fly.
 */
namespace Playhouse.Games.Shapes;

public enum ShapeMode
{
    None,
    Appear,
    Fly,
    Fix,
    Drag,
    Return,
    Disappear,
}
