namespace Playhouse.Games.Dressing;

/// <summary>Hat, face piece and costume that belong together.</summary>
public sealed class DraggableClothSet
{
    internal DraggableCloth _hatCloth = null!;
    internal DraggableCloth _faceAttributeCloth = null!;
    internal DraggableCloth _bodyCostumeCloth = null!;

    /// <summary>The hero wears at least one of them.</summary>
    internal bool IsApplied => _hatCloth.IsWornByHero || _faceAttributeCloth.IsWornByHero || _bodyCostumeCloth.IsWornByHero;

    public DraggableCloth? GetClothByType(ClothType type) => type switch
    {
        ClothType.Hat => _hatCloth,
        ClothType.FaceAttribute => _faceAttributeCloth,
        ClothType.BodyCostume => _bodyCostumeCloth,
        _ => null,
    };
}
