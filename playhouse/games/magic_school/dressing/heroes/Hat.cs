/*
 * Reports the hat kind, by which HeroClothSet chooses its field.
 */
namespace Playhouse.Games.Dressing;

public sealed class Hat : HeroCloth
{
    public override ClothType type => ClothType.Hat;
}
