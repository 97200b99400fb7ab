/*
 * Reports the hat kind, by which HeroClothSet picks the field to fill.
 */
namespace Playhouse.Games.MagicSchool;

public sealed class Hat : HeroCloth
{
    public override ClothType type => ClothType.Hat;
}
