using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>The hall's picture: dusk and towers behind the windows, and the wall with the floor.</summary>
internal static class HallScenery
{
    private const float Top = 6;

    /// <summary>From far to near, with the share of the camera's way that each goes along.</summary>
    private static readonly (string Drawing, int Order, float Share)[] _outside =
        [("hall-sky", SortingOrders.Backdrop - 2, 0.86f), ("hall-towers", SortingOrders.Backdrop - 1, 0.56f)];

    private const float NearShare = -0.22f;
    private const int NearOrder = 110;

    private static readonly (string Drawing, float X)[] _near =
    [
        ("hall-bunting", -25.4f), ("hall-mobile", -18.6f), ("hall-bunting", -11.6f), ("hall-mobile", -5.2f),
        ("hall-mobile", 5.2f), ("hall-bunting", 11.6f), ("hall-mobile", 18.6f), ("hall-bunting", 25.4f),
    ];

    private static readonly Clip _swing = new("swing", 1.6f,
        Clip.Turn(Clip.Whole, (0, 0), (0.2f, 5), (0.6f, -4), (1, 2.5f), (1.3f, -1), (1.6f, 0)));

    public static void AddTo(SceneObject room, MenuPannedScroll panning)
    {
        AddAir(room);
        var near = room.Add("Near");
        foreach (var (drawing, x) in _near)
            near.Add(drawing, at: (x, Top), Picture(drawing, NearOrder)).WithTouchReaction(_swing, "hall-wink")
                .Add(new CornerTouchFilter());
        var layers = room.Add(new HallLayers
        {
            _layers =
            [
                .. _outside.Select(layer => (room.Add(layer.Drawing, Picture(layer.Drawing, layer.Order)).Transform, layer.Share)),
                (near.Transform, NearShare),
            ],
        });
        panning._placed.Add(layers.Follow);
        room.Add("Wall, left", Picture("hall-wall-left", SortingOrders.Backdrop));
        room.Add("Wall, right", Picture("hall-wall-right", SortingOrders.Backdrop));
    }

    /// <summary>Comes first, to hear only of fingers that meet nothing else.</summary>
    private static void AddAir(SceneObject room)
    {
        var stars = Core.Sparkle.Stars();
        (stars.Speed, stars.Order) = ((0.8f, 2), SortingOrders.Bursts);
        var air = room.Add("Air", new BoxCollider { Size = (55, 12) });
        room.Add("Stars", stars);
        air.OnTap(at =>
        {
            stars.EmitAt(at, 7);
            Content.Sound("tap").PlayOnce(0.5f);
        });
    }

    private static SpriteRenderer Picture(string drawing, int order) => new() { Sprite = Content.Art(drawing), Order = order };
}
