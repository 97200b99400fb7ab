namespace Playhouse.Games.MagicSchool;

/// <summary>All that the raccoon can wear. Each kind has a <see cref="ClothName.Default"/>.</summary>
public sealed class HeroClothesContainer : Component
{
    internal Hat[] hats = [];
    internal FaceAttribute[] faceAttributes = [];
    internal BodyCostume[] bodyCostumes = [];

    public HeroCloth[] GetClothesByType(ClothType type) => type switch
    {
        ClothType.Hat => hats,
        ClothType.FaceAttribute => faceAttributes,
        ClothType.BodyCostume => bodyCostumes,
        _ => [],
    };
}
