namespace Playhouse.Games.Planes;

/// <summary>The soft, flat shapes that show where the parts of a bridge belong: what has nothing yet to rest on is fainter.</summary>
internal static class BridgeShadows
{
    /// <summary>Between a shape and the edge of its part: an even line is left between neighbors.</summary>
    private const float Joint = 0.07f;

    // How opaque they are.
    private const float Ready = 0.55f;
    private const float Later = 0.34f;

    public static SceneObject Make(string drawing, BridgePartPlace place)
    {
        var shape = Content.Figure(drawing);
        var size = shape.Get<Figure>()!.Data!.Size / Screen.PixelsPerUnit;
        shape.Transform.Scale = (1 - 2 * Joint / size.X, 1 - 2 * Joint / size.Y, 1);
        // Its pieces overlap: cut out of one light area they look like one.
        shape.SetMaskingBelow(Masking.Mask);
        var half = size / 2;
        var light = place._light = new PolygonRenderer
        {
            Points = [-half, (half.X, -half.Y), half, (-half.X, half.Y)],
            Masking = Masking.Inside,
            Color = Color.White.WithAlpha(place.hasSupport ? Ready : Later),
        };
        place._supported.Add(() =>
        {
            light.Color = Color.White.WithAlpha(Ready);
            place.Beckon();
        });
        return new SceneObject("Shadow", light, shape);
    }
}
