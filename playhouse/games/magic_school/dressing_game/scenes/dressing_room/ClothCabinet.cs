using Playhouse.Gameplay;
using Playhouse.Games.MagicSchool;

namespace Playhouse.Games.Dressing;

/// <summary>Hats, what is worn on the face, and costumes: a ring on each of three shelves.</summary>
internal static class ClothCabinet
{
    private const float Middle = 4.9f;

    /// <summary>
    /// Where a cloth that is worn can be taken off again, measured from its place on the hero: the hat above the eyes, what is on the
    /// face below the hat, the costume below the chin.
    /// </summary>
    private static readonly (ClothType Kind, float Y, float Height, Vector2 ClothSize, Rect OnHero)[] _shelves =
    [
        (ClothType.Hat, Y: 3.24f, Height: 2.44f, ClothSize: (2.3f, 2.1f), OnHero: new(-1.8f, -0.6f, 3.6f, 2)),
        (ClothType.FaceAttribute, Y: 0.52f, Height: 2, ClothSize: (2.3f, 1.7f), OnHero: new(-1.8f, -1.2f, 3.6f, 1.9f)),
        (ClothType.BodyCostume, Y: -2.76f, Height: 3.44f, ClothSize: (2.4f, 3.1f), OnHero: new(-1.5f, -2, 3, 2.9f)),
    ];

    /// <summary>By how many places each ring turns as the room opens, and for how long.</summary>
    private static readonly DressingAutoScrollData[] _spins =
    [
        new() { AutoScrollNumber = 9, AutoScrollDuration = 1.5f },
        new() { AutoScrollNumber = 10, AutoScrollDuration = 1.8f, AutoScrollDirection = false },
        new() { AutoScrollNumber = 12, AutoScrollDuration = 2.1f },
    ];

    /// <summary>
    /// Places beside the first set at which a ring may stop. The sets lie there in turn to the left and to the right, and however the hero
    /// is dressed there are at least seven others.
    /// </summary>
    private static readonly int[] _beginnings = [0, -1, 1, -2, 2, -3, 3];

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

    /// <returns>The three rings, from top to bottom.</returns>
    public static DressingScroll[] AddTo(SceneObject room)
    {
        Dictionary<ClothName, DraggableCloth> clothes = [];
        var sets = new DressingScrollClothSetsContainer();
        var beginning = new DressingInitialClothSetter { _startIndices = _beginnings };
        // Never the first one again.
        beginning._randomizer = room.Add("Order of clothes", sets, beginning).Add(new UniqueValueRandomizer());

        DressingScroll[] rings = [.. _shelves.Zip(_spins, (shelf, spin) =>
        {
            var ring = new DressingScroll
            {
                _objectsType = shelf.Kind,
                _autoScrollData = spin,
                _clothSetsContainer = sets,
                _initialClothSetter = beginning,
            };
            var row = new ClothRow
            {
                At = (Middle, shelf.Y),
                Window = (7.9f, shelf.Height + 0.1f),
                ClothSize = shelf.ClothSize,
                ArrowsAt = 4.7f,
                WornSize = DressingRoom.HeroSize.X,
            };
            row.AddTo(room, ring, NamesOf(shelf.Kind).Select(name => ($"{name}", MakeCloth(name, shelf.Kind))));
            foreach (var arrow in (Button[])[ring._controlButtons.buttonLeft, ring._controlButtons.buttonRight])
                arrow.Clicked.Add(() => DressingRoom.Play("ring-turns"));
            foreach (var cloth in ring._objects)
                LetFingersFeel(cloth, shelf.OnHero);
            return ring;
        })];

        sets._clothSets = Array.ConvertAll(_sets, set => new DraggableClothSet
        {
            _hatCloth = clothes[set.Hat],
            _faceAttributeCloth = clothes[set.Face],
            _bodyCostumeCloth = clothes[set.Costume],
        });
        sets._uniqueHats = Unique(ClothType.Hat);
        sets._uniqueFaceAttributes = Unique(ClothType.FaceAttribute);
        sets._uniqueCostumes = Unique(ClothType.BodyCostume);
        room.Add("Cabinet", new SpriteRenderer { Sprite = DressingRoom.Picture("dressing-cabinet") });
        return rings;

        RingCloth<DressingEvents> MakeCloth(ClothName name, ClothType kind) =>
            clothes[name] = new DraggableCloth { _clothName = name, _clothType = kind };

        DraggableCloth[] Unique(ClothType kind) =>
            [.. NamesOf(kind).Except(_sets.SelectMany(set => (ClothName[])[set.Hat, set.Face, set.Costume])).Select(name => clothes[name])];
    }

    private static IEnumerable<ClothName> NamesOf(ClothType kind) =>
        Enum.GetValues<ClothName>().Where(name => $"{name}".StartsWith($"{kind}", StringComparison.Ordinal));

    private static void LetFingersFeel(RingCloth<DressingEvents> cloth, Rect onHero)
    {
        var size = cloth._draggingScale.X;
        var thing = cloth.SceneObject;
        var onShelf = thing.Get<Collider>()!;
        var worn = thing.Add(new BoxCollider { Size = onHero.Size / size, Offset = (onHero.Center + (Vector2)cloth._grip) / size });
        thing.Add(new DraggableClothMainColliderChanger { _inShelfCollider = onShelf, _onHeroCollider = worn });
        thing.Add(new SoftCloth { _picture = cloth._content.Transform });
        cloth.ReturnStart.Add(() => DressingRoom.Play("cloth-back"));
    }
}
