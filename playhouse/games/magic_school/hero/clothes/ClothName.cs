/*
 * Lists hats, face attributes and costumes in one enum; HeroClothSet stores the member's name as
 * text and HeroClothesContainer compares that text, so renaming a member makes a stored choice
 * unknown, while its number plays no part there.
 */
namespace Playhouse.Games.MagicSchool;

/// <summary>All that the raccoon can wear. The names are stored.</summary>
public enum ClothName
{
    /// <summary>
    /// A cloth has this name until another is set, as it is the enum's zero.
    /// </summary>
    None = 0,

    /// <summary>Nothing has been put on yet.</summary>
    Default = 1,
    HatStudent = 2,
    HatDino = 3,
    HatMagician = 4,
    HatPirate = 5,
    HatSpellkid = 6,
    HatPunk = 7,
    HatGenie = 8,
    HatRedHelmet = 9,
    HatAstrologer = 10,
    FaceAttributeSuperHeroMask = 11,
    FaceAttributeVioletMask = 12,
    FaceAttributeGlassesBlue = 13,
    FaceAttributeGlassesSpellkid = 14,
    FaceAttributeSunglasses = 15,
    FaceAttributeGlassesStar = 16,
    FaceAttributeBlackMask = 17,
    FaceAttributeMustache = 18,
    BodyCostumeDracula = 19,
    BodyCostumeSuperHero = 20,
    BodyCostumeGenie = 21,
    BodyCostumeStudent = 22,
    BodyCostumeDino = 23,
    BodyCostumeAstrologer = 24,
    BodyCostumeArchmage = 25,
    BodyCostumeSpellkid = 26,
}
