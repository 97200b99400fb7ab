/*
 * Sorts clothes by kind; None is reported while no cloth moves.
 */
namespace Playhouse.Games.Dressing;

public enum ClothType
{
    None = 0,
    Hat = 1,
    FaceAttribute = 2,
    BodyCostume = 3,
}
