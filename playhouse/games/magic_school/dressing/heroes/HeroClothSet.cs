/*
 * Holds one hat, one face attribute and one costume, and lets callers read or replace them by
 * kind. DressingHero uses one set for the defaults and one for what is worn.
 */
namespace Playhouse.Games.Dressing;

/// <summary>One cloth of each kind.</summary>
public sealed class HeroClothSet
{
    /// <summary>
    /// Starting clothes and the check for a dressed hero both loop over this, so a kind left out
    /// would be skipped there.
    /// </summary>
    public static readonly ClothType[] Kinds = [ClothType.Hat, ClothType.FaceAttribute, ClothType.BodyCostume];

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

    public void SetCloth(HeroCloth cloth, ClothType type)
    {
        // The cloth's class must match the kind: a Hat passed as BodyCostume throws an
        // InvalidCastException.
        switch (type)
        {
            case ClothType.Hat:
                hat = (Hat)cloth;
                break;
            case ClothType.FaceAttribute:
                faceAttribute = (FaceAttribute)cloth;
                break;
            case ClothType.BodyCostume:
                bodyCostume = (BodyCostume)cloth;
                break;
        }
    }

    /// <summary>
    /// Needs filled fields, as reaching a null one throws.
    /// </summary>
    public bool HasClothByName(ClothName clothName) =>
        hat.name == clothName || faceAttribute.name == clothName || bodyCostume.name == clothName;
}
