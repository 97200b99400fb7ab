namespace Playhouse.Games.Boats;

/// <summary>The ground of the sea: blue hills far away, a floor of sand with dunes, and shallows that reach up to the keels.</summary>
internal static class Seabed
{
    // The share of the camera's way that each moves along.
    private const float RidgeShare = 0.45f;
    private const float RiseShare = 0.15f;

    // The heights of the middles of their pictures.
    private const float RidgeMiddle = -6.05f;
    private const float RiseMiddle = -7.6f;
    private const float FloorMiddle = SeaScene.Floor - 0.95f;

    /// <returns>The wall above the sky, which holds back boats.</returns>
    public static Collider AddTo(SceneObject root, Transform camera)
    {
        var ridge = root.Add(Strip("sea-ridge", SeaScene.Length * (1 - RidgeShare), SeaSortingOrders.Ridge), at: (0, RidgeMiddle));
        ridge.Add(new LinkPositionParallax { target = camera, xValue = RidgeShare, yValue = 0 });
        ridge.Add(new NightDimmer { _picture = ridge.GetBelow<SpriteRenderer>()! });
        root.Add(Strip("sand-rise", SeaScene.Length * (1 - RiseShare), SeaSortingOrders.SandRise), at: (0, RiseMiddle))
            .Add(new LinkPositionParallax { target = camera, xValue = RiseShare, yValue = 0 });
        root.Add(Strip("sand-floor", SeaScene.Length, SeaSortingOrders.Floor), at: (0, FloorMiddle));
        AddEnd(root, "Bottom", SeaScene.Floor - 0.5f);
        return AddEnd(root, "Ceiling", SeaScene.Ceiling + 0.5f);
    }

    /// <summary>A drawing again and again, from well before the way to well behind it.</summary>
    private static SceneObject Strip(string drawing, float length, int order)
    {
        const int before = 2;
        var picture = Content.Art(drawing);
        var (width, height) = (picture.Shape.Width, picture.Shape.Height);
        var times = MathF.Ceiling(length / width) + 2 * before;
        var strip = new SceneObject(drawing);
        strip.Add("Picture", at: (width * (times / 2 - before), 0),
            new SpriteRenderer { Sprite = picture, Mode = SpriteMode.Tiled, Size = (width * times, height), Order = order }).LitBySky();
        return strip;
    }

    private static Collider AddEnd(SceneObject root, string name, float height)
    {
        var end = new BoxCollider { Size = (SeaScene.Width, 1) };
        root.Add(name, at: (SeaScene.Length / 2, height), end);
        return end;
    }
}
