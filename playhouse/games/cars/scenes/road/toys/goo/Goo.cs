namespace Playhouse.Games.Cars;

/// <summary>
/// Bubble gum that has run onto the road out of a toppled jar, which stands at its origin: a band from the jar across the lane, and
/// behind it a strand for each wheel. The road is level below them.
/// </summary>
internal static class Goo
{
    private const float Jar = 1.2f;

    // Where the band begins, and where it is sticky.
    private static readonly Vector3 _mouth = (2.4f, 2);
    private static readonly Vector3 _tip = (3.5f, -1.6f);

    private static readonly (float X, StickToObjects Target)[] _strands = [(16, StickToObjects.FrontWheel), (26, StickToObjects.RearWheel)];
    private static readonly Vector3 _glow = (2.4f, 1.2f, 1);

    public static SceneObject Make(RoadStyle style)
    {
        var goo = new SceneObject("Goo",
            RoadScenery.Picture("goo-pot", (0, Jar), RoadSortingOrders.OnRoad).Swells("cars/goo-stick", by: 0.15f));
        goo.Add(Puddle(style, _mouth.X + _tip.X - 1));
        goo.Add(GooStrand.Band(style, _tip), at: _mouth);
        foreach (var (x, target) in _strands)
        {
            goo.Add(Puddle(style, x));
            goo.Add(GooStrand.Free(style, target, tip: (1.2f, 1.1f)), at: (x, 0));
        }
        return goo;
    }

    private static SceneObject Puddle(RoadStyle style, float x)
    {
        var puddle = RoadScenery.Picture("goo-puddle", (x, 0), RoadSortingOrders.OnRoad);
        if (style.GooGlow is not { } light)
            return puddle;
        var glow = new SpriteRenderer
        {
            Sprite = Content.Art("puff"),
            Color = light,
            IsAdditive = true,
            Order = RoadSortingOrders.OnRoad - 1,
        };
        puddle.Add("Glow", glow).Transform.Scale = _glow;
        return puddle;
    }
}
