using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>A ring of clothes as a child sees it: three of them in a window, and an arrow at each end.</summary>
internal sealed record ClothRow
{
    private const float ArrowSize = 1.44f;

    /// <summary>By how much a costume is larger on the hero than in its shelf picture.</summary>
    private const float OutfitGrows = 1.27f;

    /// <summary>From the middle of an outfit to where a costume hangs.</summary>
    private static readonly Vector3 _outfitGrip = (0, 0.65f);

    /// <summary>The middle of the window.</summary>
    public required Vector2 At { get; init; }

    public required Vector2 Window { get; init; }

    /// <summary>Each cloth is as large as it can be within it.</summary>
    public required Vector2 ClothSize { get; init; }

    /// <summary>From the middle of the window to that of an arrow.</summary>
    public required float ArrowsAt { get; init; }

    /// <summary>The scale of the clothes' drawings on the hero.</summary>
    public required float WornSize { get; init; }

    /// <summary>Plays one of the room's sounds: "cloth-up" and "cloth-back" for its clothes, "row-turns" for the arrows.</summary>
    public required Action<string> Play { get; init; }

    /// <param name="clothes">By their names, in the order in which they are offered.</param>
    public SceneObject AddTo<T>(SceneObject room, ClothRing<T> ring, IEnumerable<(string Name, RingCloth<T> Cloth)> clothes)
        where T : ClothEvents<T>
    {
        var half = Window / 2;
        room.Add("Window", at: At,
            new PolygonRenderer { Points = [-half, (half.X, -half.Y), half, (-half.X, half.Y)], Masking = Masking.Mask });
        var row = room.Add("Clothes", at: At, new BoxCollider { Size = Window }, new RingWheel());
        ring._objects = [.. clothes.Select(cloth => AddCloth(row, cloth.Name, cloth.Cloth))];
        ring._controlButtons = row.Add(new DressingButtons { buttonLeft = AddArrow(row, -1), buttonRight = AddArrow(row, 1) });
        row.Add(ring);
        row.Add(new RowPressFeedback<T> { _clothes = ring._objects });
        return row;
    }

    private RingCloth<T> AddCloth<T>(SceneObject row, string name, RingCloth<T> cloth) where T : ClothEvents<T>
    {
        var picture = ClothDrawings.OnShelf(name);
        var size = picture.Get<Figure>()!.Data!.Size / Screen.PixelsPerUnit;
        var scale = MathF.Min(ClothSize.X / size.X, ClothSize.Y / size.Y);
        cloth._content = picture;
        var isOutfit = ClothDrawings.IsOutfit(name);
        var worn = isOutfit ? WornSize * OutfitGrows : WornSize;
        cloth._grip = isOutfit ? _outfitGrip : picture.Get<Figure>()!.Data!.Foot;
        cloth._defaultScale = (scale, scale, 1);
        cloth._draggingScale = (worn, worn, 1);
        cloth._dragSpeedCoefficient = 25;
        cloth.ReturnStart.Add(() => Play("cloth-back"));
        row.Add(name, new BoxCollider { Size = Vector2.Max(size, Vector2.One * TouchArea.Fingertip / scale) }, cloth,
            new ClothPressFeedback { _rustles = () => Play("cloth-up") }).Add(picture);
        return cloth;
    }

    /// <param name="side">-1 for the left one, 1 for the right one.</param>
    private Button AddArrow(SceneObject row, int side)
    {
        var button = new Button { PressDepth = 0.06f, Clicked = new SceneEvent(() => Play("row-turns")) };
        var arrow = row.Add(side < 0 ? "Arrow left" : "Arrow right", at: (side * ArrowsAt, 0),
            new SortingGroup { Order = 1 }, new BoxCollider { Size = (ArrowSize, ArrowSize) }, button);
        var picture = arrow.Add(Content.Figure("shared/button-arrow", scale: ArrowSize / 1.6f));
        picture.Transform.Scale = Vector3.Scale(picture.Transform.Scale, (side, 1, 1));
        return button;
    }
}
