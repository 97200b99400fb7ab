namespace Playhouse.Games.MagicSchool;

/// <summary>Glasses, a mask or a moustache.</summary>
public sealed class FaceAttribute : HeroCloth
{
    public override ClothType type => ClothType.FaceAttribute;
}
