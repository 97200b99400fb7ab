/*
 * Names what can describe a shape; None also answers an index out of range.
 */
namespace Playhouse.Games.Shapes;

public enum DescriptionWord
{
    None,
    Color,
    Size,
    Name,
}
