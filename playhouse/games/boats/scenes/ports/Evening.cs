/*
 * Turns day into night according to how far the camera still is from the end of the sea. Each late
 * frame computes a share from 0, day, to 1, night, and Fall applies it to the sky, stars, sun,
 * clouds, scenery and water. Before the first change the colors of the day are remembered, and
 * every later color is worked out from those. The effect therefore depends on the share alone, and
 * day returns if the camera goes back.
 */
using Playhouse.Core;

namespace Playhouse.Games.Boats;

/// <summary>Night falls over sky, coasts and sea while the camera goes the last part of the way.</summary>
internal sealed class Evening : Component
{
    internal required Transform camera;
    internal required Line sky;
    internal required ParticleEmitter stars;

    // Of the camera, in units before the finish port.
    private const float Begins = 130;
    /// <summary>
    /// Night is complete here. Halfway, with 92.5 units left, the share is (130 - 92.5) / 75 = 0.5.
    /// </summary>
    private const float Ends = 55;

    private const float Height = 24;
    /// <summary>
    /// As a share of the evening: 0.7 is reached with 77.5 units left.
    /// </summary>
    private const float StarsFrom = 0.7f;
    /// <summary>
    /// The rays are gone at this share, with 96.25 units left, well before the stars come out.
    /// </summary>
    private const float RaysUntil = 0.45f;

    private static readonly Gradient _colors = new(
        (0, Color.Parse("#232259")), (0.62f, Color.Parse("#3d3585")), (0.8f, Color.Parse("#7d55a8")), (0.92f, Color.Parse("#e58aa0")),
        (1, Color.Parse("#ffc795")));

    private static readonly Color _shade = Color.Parse("#7a70bd");

    /// <summary>Blue hills would shine in the dark water.</summary>
    private static readonly Color _shadeOfRidge = _shade.WithAlpha(0.4f);

    private static readonly Color _surface = Color.Parse("#5b5bb5");
    private static readonly Color _deep = Color.Parse("#25265f");
    private static readonly Color _line = Color.Parse("#a9a4ec").WithAlpha(0.4f);

    /// <summary>Of the clouds, which catch the last light.</summary>
    private static readonly Gradient _cloudColors = new((0, Color.White), (0.3f, Color.Parse("#ffe0cf")), (0.6f, Color.Parse("#e9a3b8")),
        (1, Color.Parse("#6f60ad")))
    { Alphas = [(0, 1), (0.6f, 0.9f), (1, 0.5f)] };

    /// <summary>
    /// Holds the colors as they were by day. Fall reads them but does not write to them, so tints
    /// do not pile up from frame to frame.
    /// </summary>
    private readonly List<(Renderer Thing, Color ByDay, Color Shade)> _scenery = [];
    private readonly List<(WaterSurface Water, Color Surface, Color Deep, Color Line)> _waters = [];
    private readonly List<Renderer> _clouds = [];
    private Renderer? _daySky;
    private Sunset? _sunset;
    private SunRays? _rays;
    /// <summary>
    /// Starts at 0, so nothing is searched or changed until the camera comes within 130 units of
    /// the end.
    /// </summary>
    private float _share;

    /// <summary>Behind the coast, and as wide as the picture.</summary>
    public static SceneObject Make(Transform camera)
    {
        // The night sky starts with an alpha of 0 and is faded in over the day's sky.
        var sky = Sky.Make(Height, 0, _colors);
        (sky.Width, sky.Order, sky.Color) = (26, SeaOrders.EveningSky, Color.White.WithAlpha(0));
        var stars = new ParticleEmitter
        {
            Sprites = [Content.Art("twinkle"), Content.Art("little-star")],
            Shape = new BoxShape { Size = (24, 13) },
            Rate = 7,
            Life = (2, 4),
            Size = (0.25f, 0.5f),
            StartColor = (Color.White, Color.Parse("#fff0a8")),
            ColorOverLife = new Gradient { Alphas = [(0, 0), (0.3f, 0.9f), (0.6f, 0.7f), (1, 0)] },
            Order = SeaOrders.EveningSky,
            Emits = false,
        };
        // With y off, the sky keeps its place at the water line while it follows the camera
        // sideways.
        var evening = new SceneObject("Evening", sky, new LinkPosition { target = camera, y = false });
        evening.Transform.LocalPosition = (0, SeaScene.WaterLine);
        evening.Add("Stars", at: (0, 10), stars);
        evening.Add(new Evening { camera = camera, sky = sky, stars = stars });
        return evening;
    }

    protected override void OnLateFrame()
    {
        var left = SeaScene.Length - camera.Position.X;
        // Clamped, so it stays at 0 farther out than 130 units and at 1 nearer than 55. Equal
        // shares skip Fall, which spares the work on the whole scenery before and after dusk.
        var share = Calc.Clamp01((Begins - left) / (Begins - Ends));
        if (share != _share)
            Fall(share);
    }

    private void Fall(float share)
    {
        // An empty list means that the day is not yet remembered. This has to come before any
        // color is changed, and it needs at least one WaterSurface in the scene: without one,
        // tinted colors would be remembered as those of the day.
        if (_waters.Count == 0)
            RememberDay();
        _share = share;
        sky.Color = Color.White.WithAlpha(share);
        stars.Emits = share > StarsFrom;
        // At a share of 1 the night sky is fully faded in, and the day's sky need not be drawn.
        _daySky?.Enabled = share < 1;
        _sunset?.Show(share);
        // Falls in a straight line: 0.5 at a share of 0.225, then 0 from 0.45 on.
        _rays?.Strength = MathF.Max(0, 1 - share / RaysUntil);
        foreach (var cloud in _clouds)
            cloud.Color = _cloudColors.At(share);
        // The shade multiplies the day's color, so differences between things remain visible at
        // night.
        foreach (var (thing, byDay, shade) in _scenery)
            thing.Color = byDay * Color.Lerp(Color.White, shade, share);
        foreach (var (water, surface, deep, line) in _waters)
        {
            // Surface and deep water keep the alpha they had by day; only the line also takes on
            // the alpha of its night color.
            water.Color = Color.Lerp(surface, _surface.WithAlpha(surface.A), share);
            water.DeepColor = Color.Lerp(deep, _deep.WithAlpha(deep.A), share);
            water.LineColor = Color.Lerp(line, _line, share);
        }
    }

    /// <summary>
    /// Takes in what is below the scene's root at the first change. Renderers added later keep
    /// their own colors.
    /// </summary>
    private void RememberDay()
    {
        var sea = SceneObject.Scene!.Root;
        (_sunset, _rays) = (sea.GetBelow<Sunset>(), sea.GetBelow<SunRays>());
        foreach (var renderer in sea.GetAllBelow<Renderer>(Search.All))
            if (renderer is WaterSurface water)
                _waters.Add((water, water.Color, water.DeepColor, water.LineColor));
            else
                Remember(renderer);
    }

    /// <summary>
    /// The order decides what a renderer is. That of a sorting group above it comes first, because
    /// its own order then counts only within the group. Town, light and all from the quay forward
    /// get no tint.
    /// </summary>
    private void Remember(Renderer renderer)
    {
        var order = renderer.SceneObject.GetAbove<SortingGroup>()?.Order ?? renderer.Order;
        switch (order)
        {
            case SeaOrders.Sky:
                _daySky = renderer;
                break;
            case SeaOrders.Clouds:
                _clouds.Add(renderer);
                break;
            case > SeaOrders.Clouds and < SeaOrders.Quay and not (SeaOrders.Town or SeaOrders.Light):
                _scenery.Add((renderer, renderer.Color, order == SeaOrders.Ridge ? _shadeOfRidge : _shade));
                break;
        }
    }
}
