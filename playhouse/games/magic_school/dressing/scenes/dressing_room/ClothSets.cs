/*
 * Makes one draggable cloth for each listed name of the three kinds, and sorts them into matching
 * outfits and single pieces. Of gives a ring the cloths of its kind, while MakeContainer refers to
 * the very same objects, so a cloth reached through its set is the one that lies in the ring. One
 * instance must therefore serve the whole cabinet: a second would make cloths that are in none of
 * its rings.
 */
using Playhouse.Games.MagicSchool;

namespace Playhouse.Games.Dressing;

/// <summary>The dressing room's clothes: hats, face pieces and costumes that belong together, and all others.</summary>
internal sealed class ClothSets
{
    /// <summary>In the order in which they are shown.</summary>
    private static readonly (ClothName Hat, ClothName Face, ClothName Costume)[] _sets =
    [
        (ClothName.HatPirate, ClothName.FaceAttributeBeardBrown, ClothName.BodyCostumePirate),
        (ClothName.HatDino, ClothName.FaceAttributeGlassesStar, ClothName.BodyCostumeDino),
        (ClothName.HatFiremansHelmet, ClothName.FaceAttributeMustacheBrown, ClothName.BodyCostumeFireman),
        (ClothName.HatSpellkid, ClothName.FaceAttributeGlassesSpellkid, ClothName.BodyCostumeSpellkid),
        (ClothName.HatPoliceman, ClothName.FaceAttributeSunglasses, ClothName.BodyCostumePoliceman),
        (ClothName.HatGenie, ClothName.FaceAttributeMustacheGrey, ClothName.BodyCostumeGenie),
        (ClothName.HatArtist, ClothName.FaceAttributeMustache, ClothName.BodyCostumeArtist),
        (ClothName.HatStudent, ClothName.FaceAttributeGlassesBlue, ClothName.BodyCostumeStudent),
        (ClothName.HatAstrologer, ClothName.FaceAttributeBeardGrey, ClothName.BodyCostumeAstrologer),
        (ClothName.HatSanta, ClothName.FaceAttributeSantasBead, ClothName.BodyCostumeSanta),
    ];

    /// <summary>
    /// Spread into an array at once, because MakeAll is lazy: run again for each query, it would
    /// make new cloths, and Of and Find would no longer agree.
    /// </summary>
    private readonly DraggableCloth[] _all = [.. HeroClothSet.Kinds.SelectMany(MakeAll)];

    public IEnumerable<DraggableCloth> Of(ClothType kind) => _all.Where(cloth => cloth.ClothType == kind);

    /// <summary>
    /// The sets keep the order of the table, and their cloths are looked up, not made.
    /// </summary>
    public DressingScrollClothSetsContainer MakeContainer() => new()
    {
        _clothSets = Array.ConvertAll(_sets, set => new DraggableClothSet
        {
            _hatCloth = Find(set.Hat),
            _faceAttributeCloth = Find(set.Face),
            _bodyCostumeCloth = Find(set.Costume),
        }),
        _uniqueHats = UniqueOf(ClothType.Hat),
        _uniqueFaceAttributes = UniqueOf(ClothType.FaceAttribute),
        _uniqueCostumes = UniqueOf(ClothType.BodyCostume),
    };

    private static IEnumerable<DraggableCloth> MakeAll(ClothType kind) =>
        ClothNames.Of<ClothName>(kind).Select(name => new DraggableCloth { _clothName = name, _clothType = kind });

    /// <summary>
    /// The name must be one that ClothNames lists for one of the kinds, as an unknown one would put
    /// null into the set.
    /// </summary>
    private DraggableCloth Find(ClothName name) => Array.Find(_all, cloth => cloth.ClothName == name)!;

    /// <summary>
    /// "Unique" means that a cloth is in no set. The ten sets give 30 names of all kinds together,
    /// which does no harm, as Of has already narrowed the cloths to one kind: HatPirate is among
    /// the names and drops out, a hat missing from the table stays.
    /// </summary>
    private DraggableCloth[] UniqueOf(ClothType kind)
    {
        var inSets = _sets.SelectMany(set => (ClothName[])[set.Hat, set.Face, set.Costume]).ToArray();
        return [.. Of(kind).Where(cloth => !inSets.Contains(cloth.ClothName))];
    }
}
