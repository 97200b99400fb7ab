namespace Playhouse.Games.MagicSchool;

/// <summary>What lies on the wardrobe's three shelves: hats, what is worn on the face, costumes.</summary>
internal static class WardrobeRows
{
    private const float Middle = 4.95f;

    private static readonly (ClothType Kind, float Y, float Height, Vector2 ClothSize)[] _shelves =
    [
        (ClothType.Hat, Y: 2.74f, Height: 2.44f, ClothSize: (2.25f, 2.1f)),
        (ClothType.FaceAttribute, Y: 0.2f, Height: 1.92f, ClothSize: (2.2f, 1.5f)),
        (ClothType.BodyCostume, Y: -2.77f, Height: 3.38f, ClothSize: (2.4f, 2.9f)),
    ];

    /// <returns>The costumes' ring.</returns>
    public static DressingScroll AddTo(SceneObject room)
    {
        var costumes = new DressingScroll();
        foreach (var (kind, y, height, size) in _shelves)
        {
            var ring = kind == ClothType.BodyCostume ? costumes : new DressingScroll();
            ring._data = new DressingScrollData { PositionOffsetX = 2.5f };
            var row = new ClothRow
            {
                At = (Middle, y),
                Window = (7.42f, height),
                ClothSize = size,
                ArrowsAt = 4.64f,
                WornSize = SchoolRaccoon.Size * WardrobeRoom.HeroSize.X,
            };
            row.AddTo(room, ring, HeroClothes.Names(kind).Select(name => ($"{name}", Make(name, kind))));
            foreach (var cloth in ring._objects)
                cloth.SceneObject.Add(new SoftCloth { _pictures = () => PicturesOf(cloth), _rustles = () => WardrobeSounds.Play("cloth-up") });
            foreach (var arrow in (Button[])[ring._controlButtons.buttonLeft, ring._controlButtons.buttonRight])
                arrow.Clicked.Add(() => WardrobeSounds.Play("row-turns"));
        }
        return costumes;
    }

    private static RingCloth<DressingEvents> Make(ClothName name, ClothType kind)
    {
        var cloth = new DressingDraggableCloth { _clothName = name, _clothType = kind };
        cloth.ReturnStart.Add(() => WardrobeSounds.Play("cloth-back"));
        return cloth;
    }

    /// <summary>Worn, it is hidden, and the raccoon shows it.</summary>
    private static IEnumerable<Transform> PicturesOf(RingCloth<DressingEvents> cloth) => cloth is DressingDraggableCloth { WasApplied: true } worn
        ? HeroDressing.instance!.PicturesOf(worn.clothName).Select(part => part.Transform)
        : [cloth._content.Transform];
}
