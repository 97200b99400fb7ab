/*
 * Keeps a hero's wearable clothes in one array per kind, which DressingHero searches by name.
 */
namespace Playhouse.Games.Dressing;

/// <summary>All that a hero can wear.</summary>
public sealed class ClothesContainer : Component
{
    internal Hat[] hats = [];
    internal FaceAttribute[] faceAttributes = [];
    internal BodyCostume[] bodyCostumes = [];

    /// <summary>
    /// Another kind gives an empty array, so the search finds nothing.
    /// </summary>
    public HeroCloth[] GetClothesByType(ClothType type) => type switch
    {
        ClothType.Hat => hats,
        ClothType.FaceAttribute => faceAttributes,
        ClothType.BodyCostume => bodyCostumes,
        _ => [],
    };
}
