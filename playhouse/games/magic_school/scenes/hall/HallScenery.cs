using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>The hall's picture: dusk and towers behind the windows, and the wall with the floor.</summary>
internal static class HallScenery
{
    private const float Top = 6;

    /// <summary>From far to near, with the share of the camera's way that each goes along.</summary>
    private static readonly (string Drawing, int Order, float Share)[] _outside =
        [("hall-sky", Orders.Backdrop - 2, 0.86f), ("hall-towers", Orders.Backdrop - 1, 0.56f)];

    private const float NearShare = -0.22f;
    private const int NearOrder = 110;

    private static readonly (string Drawing, float X)[] _near =
    [
        ("hall-bunting", -25.4f), ("hall-mobile", -18.6f), ("hall-bunting", -11.6f), ("hall-mobile", -5.2f),
        ("hall-mobile", 5.2f), ("hall-bunting", 11.6f), ("hall-mobile", 18.6f), ("hall-bunting", 25.4f),
    ];

    public static void Add(SceneObject room, MenuPannedScroll panning)
    {
        var near = room.Add("Near");
        foreach (var (drawing, x) in _near)
            near.Add(drawing, at: (x, Top), Picture(drawing, NearOrder));
        var layers = room.Add(new HallLayers
        {
            _layers =
            [
                .. _outside.Select(layer => (room.Add(layer.Drawing, Picture(layer.Drawing, layer.Order)).Transform, layer.Share)),
                (near.Transform, NearShare),
            ],
        });
        panning._placed.Add(layers.Follow);
        room.Add("Wall, left", Picture("hall-wall-left", Orders.Backdrop));
        room.Add("Wall, right", Picture("hall-wall-right", Orders.Backdrop));
    }

    private static SpriteRenderer Picture(string drawing, int order) => new() { Sprite = Content.Art(drawing), Order = order };
}
