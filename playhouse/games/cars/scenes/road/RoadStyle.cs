namespace Playhouse.Games.Cars;

/// <summary>
/// How a road looks by day, in snow or at night. Its drawings are those of the race's own pack, under the names of the day's.
/// </summary>
/// <param name="Lane">The lane between its two strips of verge: height above the wheels' line, and color from there down.</param>
/// <param name="Earth">The same from the lower edge of the verge before the lane.</param>
internal sealed record RoadStyle((float Height, Color Color)[] Lane, (float Height, Color Color)[] Earth)
{
    /// <summary>The color of the dashes along the lane.</summary>
    public Color Dashes { get; init; } = Color.Parse("#f7efdc");

    /// <summary>The light in which water and planks are seen: their colors are multiplied by it.</summary>
    public Color Light { get; init; } = Color.White;

    /// <summary>The light that bubble gum throws around itself; null for gum that doesn't glow.</summary>
    public Color? GooGlow { get; init; }

    /// <summary>Wheels leave tracks on the lane.</summary>
    public bool IsSnowy { get; init; }

    public bool IsNight { get; init; }

    /// <summary>The colors that the sky takes on at the finish, a little warmer than before.</summary>
    public (Color Top, Color Bottom) FinishSky { get; init; } = (Color.Parse("#7fc6ee"), Color.Parse("#ffeccb"));

    // Two bands of the same height make a sharp border.
    public static RoadStyle Day => new(
        [
            (RoadGround.Verge, Color.Parse("#b5e284")), (1.75f, Color.Parse("#9ad56c")), (RoadGround.LaneTop, Color.Parse("#8dcc60")),
            (RoadGround.LaneTop, Color.Parse("#e9dcc0")), (0.95f, Color.Parse("#e9dcc0")),
            (0.95f, Color.Parse("#d3c2a0")), (-1.35f, Color.Parse("#cab791")),
            (-1.35f, Color.Parse("#efe4cb")), (RoadGround.LaneBottom, Color.Parse("#efe4cb")),
            (RoadGround.LaneBottom, Color.Parse("#b5e284")), (-1.85f, Color.Parse("#aadd7a")),
            (-1.85f, Color.Parse("#97d468")), (-3.3f, Color.Parse("#7cc250")), (-12, Color.Parse("#7cc250")),
        ],
        [
            (0, Color.Parse("#64ad41")), (-RoadGround.Edge, Color.Parse("#64ad41")),
            (-RoadGround.Edge, Color.Parse("#d9ad72")), (-2.9f, Color.Parse("#cf9f63")),
            (-2.9f, Color.Parse("#bf8b54")), (-6.5f, Color.Parse("#b57f4a")),
            (-6.5f, Color.Parse("#a67141")), (-60, Color.Parse("#8d5c34")),
        ]);

    public static RoadStyle Snow => new(
        [
            (RoadGround.Verge, Color.Parse("#ffffff")), (1.75f, Color.Parse("#f4f7ff")), (RoadGround.LaneTop, Color.Parse("#e4eafd")),
            (RoadGround.LaneTop, Color.Parse("#9fc6f2")), (0.95f, Color.Parse("#9fc6f2")),
            (0.95f, Color.Parse("#eaf1fe")), (-1.35f, Color.Parse("#d9e4fa")),
            (-1.35f, Color.Parse("#9fc6f2")), (RoadGround.LaneBottom, Color.Parse("#9fc6f2")),
            (RoadGround.LaneBottom, Color.Parse("#ffffff")), (-1.85f, Color.Parse("#f6f8ff")),
            (-1.85f, Color.Parse("#eef2ff")), (-3.3f, Color.Parse("#d6defa")), (-12, Color.Parse("#d6defa")),
        ],
        [
            (0, Color.Parse("#b7c5f0")), (-RoadGround.Edge, Color.Parse("#b7c5f0")),
            (-RoadGround.Edge, Color.Parse("#9db4e6")), (-2.9f, Color.Parse("#90a7de")),
            (-2.9f, Color.Parse("#8097d3")), (-6.5f, Color.Parse("#758bca")),
            (-6.5f, Color.Parse("#667cbd")), (-60, Color.Parse("#5468a8")),
        ])
    {
        Dashes = Color.Parse("#b9d0f2"),
        IsSnowy = true,
    };

    public static RoadStyle Night => new(
        [
            (RoadGround.Verge, Color.Parse("#6fb3c0")), (1.75f, Color.Parse("#4d93a6")), (RoadGround.LaneTop, Color.Parse("#41859b")),
            (RoadGround.LaneTop, Color.Parse("#b9aee6")), (0.95f, Color.Parse("#b9aee6")),
            (0.95f, Color.Parse("#7f78b8")), (-1.35f, Color.Parse("#6f68aa")),
            (-1.35f, Color.Parse("#c6bcee")), (RoadGround.LaneBottom, Color.Parse("#c6bcee")),
            (RoadGround.LaneBottom, Color.Parse("#6fb3c0")), (-1.85f, Color.Parse("#5aa0b2")),
            (-1.85f, Color.Parse("#478ba0")), (-3.3f, Color.Parse("#36748e")), (-12, Color.Parse("#36748e")),
        ],
        [
            (0, Color.Parse("#2b5f7c")), (-RoadGround.Edge, Color.Parse("#2b5f7c")),
            (-RoadGround.Edge, Color.Parse("#7d5f9c")), (-2.9f, Color.Parse("#735592")),
            (-2.9f, Color.Parse("#644a86")), (-6.5f, Color.Parse("#5b427d")),
            (-6.5f, Color.Parse("#4f3872")), (-60, Color.Parse("#3a2a5c")),
        ])
    {
        IsNight = true,
        Light = Color.Parse("#8f8fd6"),
        GooGlow = Color.Parse("#4a7012"),
        FinishSky = (Color.Parse("#3b3384"), Color.Parse("#c58ad0")),
    };
}
