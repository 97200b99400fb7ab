/*
 * Builds the coast behind the sea in three rows, each laid out by a generator that places drawings
 * at random intervals. AddTo makes the far and the middle row through AddRow; AddNearCoast makes
 * the near one, which has a generator of its own kind and is given back to the caller. The rows
 * share TemplatesOf and Make, which turn the names of drawings into tinted, sorted pieces that
 * move in the breeze. Each piece carries its own parallax link, while the row is given the camera
 * to follow.
 */
namespace Playhouse.Games.Boats;

/// <summary>Three rows of coast, another one for each port and each trip. The farther away one is, the more slowly it passes.</summary>
internal static class SeaCoast
{
    // The share of the camera's way that each row moves along.
    private const float FarShare = 0.9f;
    /// <summary>
    /// While the camera goes 10, a far piece goes 9 along with it and falls back by 1 in the view.
    /// A middle piece falls back by 2.6 and a near one by 7.
    /// </summary>
    private const float MiddleShare = 0.74f;
    private const float NearShare = 0.3f;

    /// <summary>Everything that wind and waves move, whatever coast it is on.</summary>
    private static readonly Clip _breeze = new("breeze", 12,
        Clip.Turn("sails", Key.Linear(0, 0), (12, -360)),
        Clip.Turn("palm*", Clip.ToAndFro(12, 3, -2.5f, 3)),
        Clip.Turn("tree*", Clip.ToAndFro(12, 3, -1, 1.3f)),
        Clip.Turn("pine*", Clip.ToAndFro(12, 4, -0.8f, 1.2f)),
        Clip.Turn("flag", Clip.ToAndFro(12, 9, -5, 4)),
        Clip.Turn("reeds*", Clip.ToAndFro(12, 4, -2, 2.5f)),
        Clip.Turn("parasol", Clip.ToAndFro(12, 3, -2, 2)),
        Clip.Turn("lantern", Clip.ToAndFro(12, 5, -7, 7)),
        Clip.Move("sail", Clip.ToAndFro(12, 1, (-0.25f, 0), (0.25f, 0))),
        Clip.Move("smoke", Clip.ToAndFro(12, 2, (0, 0), (0.12f, 0.1f))),
        Clip.Turn("boat", Clip.ToAndFro(12, 4, -1.5f, 1.5f)),
        Clip.Stretch("seal*", Clip.ToAndFro(12, 4, 1, 1.03f)),
        Clip.Turn("gull", (0, 0), (4, 0), (4.3f, 5), (6.5f, 5), (6.9f, -4), (9, -4), (9.4f, 0)),
        Clip.Fade("fall", Clip.ToAndFro(12, 12, 1, 0.75f)),
        Clip.Fade("halo", Clip.ToAndFro(12, 4, 1, 0.5f)),
        Clip.Fade("sparkles", Clip.ToAndFro(12, 7, 1, 0.2f)),
        Clip.Fade("light", Clip.ToAndFro(12, 4, 1, 0.35f)))
    { Loops = true, StaggersStart = true };

    public static void AddTo(SceneObject root, Transform camera, CoastScenery coastScenery)
    {
        // A row that goes along with the camera needs less coast than the trip is long: just the
        // share that passes by, and a constant. A trip of 200, for example, would give 200 * 0.1 +
        // 10 = 30 here, and 200 * 0.26 - 22 = 30 in the middle row.
        AddRow(root, camera, "Far coast", SeaWater.Horizon, new RandomGeneration
        {
            _templates = TemplatesOf(coastScenery.Far, coastScenery.Haze, SeaSortingOrders.FarCoast,
                static () => new LinkPositionParallax { xValue = FarShare, yValue = SeaWater.HorizonRise }),
            initElapsedDistance = 4,
            _distance = SeaScene.Length * (1 - FarShare) + 10,
            _intervalMinMax = (9.5f, 13),
        });
        // Between the towns of both ports.
        AddRow(root, camera, "Middle coast", SeaWater.BackLine, new RandomGeneration
        {
            _templates = TemplatesOf(coastScenery.Middle, coastScenery.Haze, SeaSortingOrders.MiddleCoast,
                static () => new LinkPositionParallax { xValue = MiddleShare, yValue = SeaWater.BackRise }),
            initElapsedDistance = 16,
            _distance = SeaScene.Length * (1 - MiddleShare) - 22,
            _intervalMinMax = (11, 17),
        });
    }

    /// <summary>The row that leaves room for islands to play on.</summary>
    public static RandomGenerationOffIslands AddNearCoast(SceneObject root, Transform camera, CoastScenery coastScenery)
    {
        var coast = new RandomGenerationOffIslands
        {
            _generablObjects =
            [
                SeaRoute.Everywhere(TemplatesOf(coastScenery.Near, Color.White, SeaSortingOrders.NearCoast,
                    static () => new LinkPositionParallaxFrontIslands { xValue = NearShare, yValue = 0 }), count: 30),
            ],
            initElapsedDistance = 32,
            _distance = SeaScene.Length - 45,
            _intervalMinMax = (26, 44),
            _setLPTarget = camera,
        };
        root.Add("Near coast", at: (0, SeaScene.WaterLine), coast);
        return coast;
    }

    private static void AddRow(SceneObject root, Transform camera, string name, float height, RandomGeneration row)
    {
        // The links in the templates are made without a target, so the row has to know the camera
        // before it joins the scene.
        row._setLPTarget = camera;
        root.Add(name, at: (0, height), row);
    }

    /// <summary>
    /// The link comes as a function, not as an object, because a template can be made many times
    /// and each piece needs a link of its own.
    /// </summary>
    private static Template[] TemplatesOf(string[] drawings, Color light, int order, Func<LinkPosition> link) =>
        [.. drawings.Select(drawing => new Template(drawing, () => Make(drawing, light, order, link())))];

    private static SceneObject Make(string drawing, Color light, int order, LinkPosition link)
    {
        var coast = new SceneObject(drawing, link, new ObjectView { disableChildren = true, width = -8 });
        var picture = coast.Add(Content.Figure(drawing), at: (0, -0.25f));
        picture.Add(new SortingGroup { Order = order });
        picture.LitBySky();
        // The tint multiplies the colours of the drawing, so white, as for the near coast, leaves
        // them as they are.
        foreach (var part in picture.GetAllBelow<SpriteRenderer>(Search.All))
            part.Color *= light;
        // Bare mountains stand still.
        if (picture.Transform.Children.Count > 0)
            picture.Enliven(_breeze);
        // Only some drawings have a part of this name; the others skip the step.
        picture.Child("lighthouse")?.Add(new OpenSkyObject());
        return coast;
    }
}
