using Playhouse.Gameplay;

namespace Playhouse.Shell;

/// <summary>What stands around the rides: the sky, the land behind them, and the ground below.</summary>
internal static class FairSky
{
    /// <summary>The width of a piece of land, in world units.</summary>
    private const float Piece = 16;

    /// <summary>With this the land moves as far as the rides do.</summary>
    private const float WithTheRides = 1;

    private const int Sky = -100;
    private const int FarLand = -80;
    private const int NearLand = -70;
    private const int Ground = -60;
    private const int Front = 20;

    public static void Add(SceneObject root, Camera camera, ScrollView row)
    {
        root.Add("Sky", new Canvas { Camera = camera, Order = Sky }).Add("Air", Fill(upsideDown: true),
            new Image { Material = new Material(Shaders.Gradient), TakesPointers = false },
            new NightModeMaterial
            {
                colorDayTop = Color.Parse("#6fc4f2"),
                colorDayBottom = Color.Parse("#eaf7f4"),
                colorNightTop = Color.Parse("#1d2157"),
                colorNightBottom = Color.Parse("#7a6fc0"),
                railsMaterials = [FairRails.Paint],
                railsMaterialsBG = [FairRailway.Paint],
                railsNight = Color.Parse("#6f78bd"),
                railsNightBG = Color.Parse("#5f6cb4"),
            });
        AddLand(root, row, "fair-far", y: -0.9f, speed: 0.1f, FarLand, night: "#5f6cb4");
        AddLand(root, row, "fair-near", y: -1.9f, speed: 0.25f, NearLand, night: "#4a5a9c");
        AddLand(root, row, "fair-ground", y: -6.2f, WithTheRides, Ground, night: "#5a63a4");
        AddLand(root, row, "fair-bushes", AspectController.GetBaushesYValue() + 0.2f, speed: 1.15f, Front, night: "#3f4a86");
    }

    private static void AddLand(SceneObject root, ScrollView row, string drawing, float y, float speed, int order, string night)
    {
        var land = root.Add(drawing, at: (0, y), new SortingGroup { Order = order });
        land.Add(new Parallax
        {
            _speed = speed,
            _step = Piece,
            _scrollRect = row,
            part1 = AddPiece(land, $"{drawing}-1", night),
            part2 = AddPiece(land, $"{drawing}-2", night),
            part3 = AddPiece(land, $"{drawing}-3", night),
        });
    }

    private static Transform AddPiece(SceneObject land, string drawing, string night)
    {
        var piece = land.Add(Content.Figure(drawing));
        piece.Find("land")!.Add(new NightModeFrontObjects { colorNight = Color.Parse(night) });
        piece.Find("lights")?.Add(new NightModeFrontObjects { colorDay = Color.Clear });
        return piece.Transform;
    }

    private static LayoutRect Fill(bool upsideDown)
    {
        var rect = LayoutRect.Fill();
        rect.Scale = (1, upsideDown ? -1 : 1, 1);
        return rect;
    }
}
