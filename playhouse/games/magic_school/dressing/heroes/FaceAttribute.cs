namespace Playhouse.Games.Dressing;

/// <summary>Glasses, a mask, a moustache or a beard.</summary>
public sealed class FaceAttribute : HeroCloth
{
    public override ClothType type => ClothType.FaceAttribute;
}
