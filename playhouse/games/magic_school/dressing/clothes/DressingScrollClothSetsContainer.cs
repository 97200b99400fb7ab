namespace Playhouse.Games.Dressing;

/// <summary>The room's clothes: those that belong together, in the order in which they are shown, and all others.</summary>
public sealed class DressingScrollClothSetsContainer : Component
{
    internal DraggableClothSet[] _clothSets = [];
    internal DraggableCloth[] _uniqueHats = [];
    internal DraggableCloth[] _uniqueFaceAttributes = [];
    internal DraggableCloth[] _uniqueCostumes = [];

    public IReadOnlyList<DraggableClothSet> ClothSets => _clothSets;

    /// <summary>The sets of which the hero wears something.</summary>
    public IReadOnlyList<DraggableClothSet> AppliedClothSets => [.. _clothSets.Where(set => set.IsApplied)];

    public IReadOnlyList<DraggableCloth> GetUniqueClothesByType(ClothType type) => type switch
    {
        ClothType.Hat => _uniqueHats,
        ClothType.FaceAttribute => _uniqueFaceAttributes,
        ClothType.BodyCostume => _uniqueCostumes,
        _ => [],
    };

    /// <summary>The one of them that the hero wears.</summary>
    public DraggableCloth? GetUniqueAppliedClothByType(ClothType type) =>
        GetUniqueClothesByType(type).LastOrDefault(cloth => cloth.IsWornByHero);
}
