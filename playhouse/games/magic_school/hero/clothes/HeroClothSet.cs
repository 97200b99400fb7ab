/*
 * Holds one cloth per kind; HeroDressing keeps one set for the raccoon's own parts and one for
 * what is worn. SetCloth fills the field and writes the cloth's name to the prefs, from which
 * HeroClothesContainer finds it again. HasClothByName expects all three fields to be filled.
 */
namespace Playhouse.Games.MagicSchool;

/// <summary>One cloth of each kind.</summary>
public sealed class HeroClothSet
{
    internal Hat hat = null!;
    internal FaceAttribute faceAttribute = null!;
    internal BodyCostume bodyCostume = null!;

    public HeroCloth? GetCloth(ClothType type) => type switch
    {
        ClothType.Hat => hat,
        ClothType.FaceAttribute => faceAttribute,
        ClothType.BodyCostume => bodyCostume,
        _ => null,
    };

    /// <summary>The school remembers it.</summary>
    public void SetCloth(HeroCloth cloth, ClothType type)
    {
        // The type must fit the cloth's class, or the cast throws. A hat named HatDino is stored
        // as "HatDino".
        switch (type)
        {
            case ClothType.Hat:
                hat = (Hat)cloth;
                GameDataPrefs.CurrentHeroHat = $"{cloth.name}";
                break;
            case ClothType.FaceAttribute:
                faceAttribute = (FaceAttribute)cloth;
                GameDataPrefs.CurrentHeroFaceAttribute = $"{cloth.name}";
                break;
            case ClothType.BodyCostume:
                bodyCostume = (BodyCostume)cloth;
                GameDataPrefs.CurrentHeroBodyCostume = $"{cloth.name}";
                break;
        }
    }

    public bool HasClothByName(ClothName clothName) =>
        hat.name == clothName || faceAttribute.name == clothName || bodyCostume.name == clothName;
}
