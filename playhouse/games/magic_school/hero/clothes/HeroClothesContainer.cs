namespace Playhouse.Games.MagicSchool;

/// <summary>All that the raccoon can wear. Each kind has a <see cref="ClothName.Default"/>.</summary>
public sealed class HeroClothesContainer : Component
{
    internal Hat[] hats = [];
    internal FaceAttribute[] faceAttributes = [];
    internal BodyCostume[] bodyCostumes = [];

    /// <summary>What was worn when the wardrobe was left. A name that isn't known, or is one of another kind, stands for nothing.</summary>
    internal IEnumerable<HeroCloth> Remembered =>
        from worn in ((ClothType Type, string Name)[])
        [
            (ClothType.Hat, GameDataPrefs.CurrentHeroHat),
            (ClothType.FaceAttribute, GameDataPrefs.CurrentHeroFaceAttribute),
            (ClothType.BodyCostume, GameDataPrefs.CurrentHeroBodyCostume),
        ]
        let cloth = Array.Find(GetClothesByType(worn.Type), cloth => $"{cloth.name}" == worn.Name)
        where cloth is { name: not ClothName.Default }
        select cloth;

    public HeroCloth[] GetClothesByType(ClothType type) => type switch
    {
        ClothType.Hat => hats,
        ClothType.FaceAttribute => faceAttributes,
        ClothType.BodyCostume => bodyCostumes,
        _ => [],
    };
}
