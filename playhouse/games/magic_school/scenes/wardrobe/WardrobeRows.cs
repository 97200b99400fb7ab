/*
 * Fills the shelves from one table. For each shelf AddTo makes a DressingScroll and a ClothRow,
 * and the row puts into the room a draggable cloth for each name of the shelf's kind. WardrobeRoom
 * gives the returned rings to the tutorial.
 */
namespace Playhouse.Games.MagicSchool;

/// <summary>What lies on the wardrobe's three shelves: hats, what is worn on the face, costumes.</summary>
internal static class WardrobeRows
{
    private const float Middle = 4.95f;

    /// <summary>
    /// The order here is the order of the returned rings. A cloth is lower than its shelf's window,
    /// as a hat of 2.1 in 2.44.
    /// </summary>
    private static readonly (ClothType Kind, float Y, float Height, Vector2 ClothSize)[] _shelves =
    [
        (ClothType.Hat, Y: 2.74f, Height: 2.44f, ClothSize: (2.25f, 2.1f)),
        (ClothType.FaceAttribute, Y: 0.2f, Height: 1.92f, ClothSize: (2.2f, 1.5f)),
        (ClothType.BodyCostume, Y: -2.77f, Height: 3.38f, ClothSize: (2.4f, 2.9f)),
    ];

    /// <returns>The three rings, from top to bottom.</returns>
    public static DressingScroll[] AddTo(SceneObject room)
    {
        var rings = new DressingScroll[_shelves.Length];
        foreach (var (i, shelf) in _shelves.Index())
        {
            rings[i] = new DressingScroll { _data = new DressingScrollData { PositionOffsetX = 2.5f } };
            var row = new ClothRow
            {
                At = (Middle, shelf.Y),
                Window = (7.42f, shelf.Height),
                ClothSize = shelf.ClothSize,
                ArrowsAt = 4.64f,
                WornSize = SchoolRaccoon.Size * WardrobeRoom.HeroSize.X,
                Play = WardrobeSounds.Play,
            };
            // Select is lazy, so the clothes are made only while the row reads the list, and
            // reading it twice would make them twice.
            row.AddTo(room, rings[i], ClothNames.Of<ClothName>(shelf.Kind).Select(name => ($"{name}", Make(name, shelf.Kind))));
        }
        return rings;
    }

    private static RingCloth<DressingEvents> Make(ClothName name, ClothType kind) =>
        new DressingDraggableCloth { _clothName = name, _clothType = kind };
}
