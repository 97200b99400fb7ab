using Playhouse.Gameplay;
using Playhouse.Games.MagicSchool;

namespace Playhouse.Games.Dressing;

/// <summary>Hats, what is worn on the face, and costumes: a ring on each of three shelves.</summary>
internal static class ClothCabinet
{
    private const float Middle = 4.9f;

    /// <summary>
    /// "OnHero" is where a worn cloth can be taken off again, measured from its place on the hero: a hat above the eyes, what is on the
    /// face below the hat, a costume below the chin.
    /// </summary>
    private static readonly (ClothType Kind, float Y, float Height, Vector2 Cloth, Rect OnHero, DressingAutoScrollData Spin)[] _shelves =
    [
        (ClothType.Hat, Y: 3.24f, Height: 2.54f, Cloth: (2.3f, 2.1f), OnHero: new(-1.8f, -0.6f, 3.6f, 2),
            new() { AutoScrollNumber = 9, AutoScrollDuration = 1.5f }),
        (ClothType.FaceAttribute, Y: 0.52f, Height: 2.1f, Cloth: (2.3f, 1.7f), OnHero: new(-1.8f, -1.2f, 3.6f, 1.9f),
            new() { AutoScrollNumber = 10, AutoScrollDuration = 1.8f, AutoScrollDirection = false }),
        (ClothType.BodyCostume, Y: -2.76f, Height: 3.54f, Cloth: (2.4f, 3.1f), OnHero: new(-1.5f, -2, 3, 2.9f),
            new() { AutoScrollNumber = 12, AutoScrollDuration = 2.1f }),
    ];

    /// <summary>
    /// Places beside the first set at which the rings may stop. The sets lie there in turn to the left and to the right, and however the
    /// hero is dressed there are at least seven of which it wears nothing.
    /// </summary>
    private static readonly int[] _beginnings = [0, -1, 1, -2, 2, -3, 3];

    /// <returns>The three rings, from top to bottom.</returns>
    public static DressingScroll[] AddTo(SceneObject room)
    {
        var clothes = new ClothSets();
        var sets = clothes.MakeContainer();
        // Never the first one of these: that was seen already.
        var chance = new UniqueValueRandomizer();
        var beginning = new DressingInitialClothSetter { _startIndices = _beginnings, _randomizer = chance };
        room.Add("Sets", sets, chance, beginning);

        var rings = new DressingScroll[_shelves.Length];
        foreach (var (i, shelf) in _shelves.Index())
        {
            rings[i] = new DressingScroll
            {
                _objectsType = shelf.Kind,
                _autoScrollData = shelf.Spin,
                _clothSetsContainer = sets,
                _initialClothSetter = beginning,
            };
            var row = new ClothRow
            {
                At = (Middle, shelf.Y),
                Window = (7.9f, shelf.Height),
                ClothSize = shelf.Cloth,
                ArrowsAt = 4.7f,
                WornSize = DressingRoom.HeroSize.X,
                Play = DressingRoom.Play,
            };
            row.AddTo(room, rings[i], clothes.Of(shelf.Kind).Select(cloth => ($"{cloth.ClothName}", (RingCloth<DressingEvents>)cloth)));
            foreach (var cloth in rings[i]._objects)
                LetFingersFeel(cloth, shelf.OnHero);
        }
        // The clothes turn behind it.
        room.Add("Cabinet", new SpriteRenderer { Sprite = Content.Art("dressing-cabinet") });
        return rings;
    }

    private static void LetFingersFeel(RingCloth<DressingEvents> cloth, Rect onHero)
    {
        var scale = DressingRoom.HeroSize.X / cloth._draggingScale.X;
        var thing = cloth.SceneObject;
        var inRing = thing.Get<Collider>()!;
        var worn = thing.Add(new BoxCollider { Size = onHero.Size * scale, Offset = (onHero.Center + (Vector2)cloth._grip) * scale });
        thing.Add(new DraggableClothMainColliderChanger { _inShelfCollider = inRing, _onHeroCollider = worn });
    }
}
