namespace Playhouse.Shell;

/// <summary>The land behind the rides, the ground on which they stand, and what grows in front.</summary>
internal static class FairLand
{
    // From back to front, around the rides' 0.
    private const int Far = -80;
    private const int Near = -70;
    private const int Ground = -60;
    private const int Lamps = -40;
    private const int Front = 20;

    /// <summary>The width of a piece of land, in world units.</summary>
    private const float Piece = 16;

    /// <summary>The distance of two rides.</summary>
    private const float RideDistance = 12;

    /// <summary>The height at which the lamps stand, behind and between the rides.</summary>
    private const float LampFoot = -5.2f;
    private const float StringHeight = -2.6f;

    /// <summary>The pieces of the lamps have room for two rides.</summary>
    private const float LampPiece = 2 * RideDistance;

    private static readonly Color _lampNight = Color.Parse("#8286c4");

    public static void AddTo(SceneObject root, MainMenuController row)
    {
        AddLand(root, row, "fair-far", y: -0.9f, way: 1.2f, Far, night: "#5f64a8");
        AddLand(root, row, "fair-near", y: -1.9f, way: 3, Near, night: "#4a62b8");
        AddLand(root, row, "fair-ground", y: -6.2f, way: RideDistance, Ground, night: "#5c6ad8");
        AddLamps(root, row);
        AddLand(root, row, "fair-bushes", AspectController.GetBaushesYValue() + 0.2f, way: 14, Front, night: "#5a72c0");
    }

    /// <param name="way">How far it moves from one ride to the next.</param>
    private static void AddLand(SceneObject root, MainMenuController row, string drawing, float y, float way, int order, string night)
    {
        var land = root.Add(drawing, at: (0, y), new SortingGroup { Order = order });
        Slide(land, row, Piece, way, i => Lit($"{drawing}-{i}", Color.Parse(night)));
    }

    private static void AddLamps(SceneObject root, MainMenuController row)
    {
        var lamps = root.Add("Lamps", new SortingGroup { Order = Lamps });
        Slide(lamps, row, LampPiece, RideDistance, static _ =>
        {
            var piece = new SceneObject("Lamps");
            foreach (var x in (float[])[0, RideDistance])
            {
                piece.Add(Lit("fair-string", _lampNight), at: (x, StringHeight));
                piece.Add(Lit("fair-lamp", _lampNight), at: (x + RideDistance / 2, LampFoot));
            }
            return piece;
        });
    }

    private static void Slide(SceneObject land, MainMenuController row, float piece, float way, Func<int, SceneObject> make) =>
        land.Add(new Parallax
        {
            // From the first ride to the last, the whole row is scrolled.
            _speed = way * (row.menuItems.Length - 1) * Parallax.X / piece,
            _step = piece,
            _scrollRect = row.scrollRect,
            part1 = land.Add(make(1)).Transform,
            part2 = land.Add(make(2)).Transform,
            part3 = land.Add(make(3)).Transform,
        });

    /// <summary>A drawing whose part "land" darkens at night, when its "lights" go on.</summary>
    public static SceneObject Lit(string drawing, Color night)
    {
        var piece = Content.Figure(drawing);
        piece.Find("land")!.Add(new NightModeFrontObjects { colorNight = night });
        piece.Find("lights")?.Add(new NightModeFrontObjects { colorDay = Color.Clear });
        return piece;
    }
}
