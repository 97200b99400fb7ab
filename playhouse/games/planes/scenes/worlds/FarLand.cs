namespace Playhouse.Games.Planes;

/// <summary>The ground of a world up to the horizon, with three ranges that go on without end.</summary>
internal static class FarLand
{
    /// <summary>The height of the ground behind the road.</summary>
    public const float Ground = PlaneBuilder.Road + 0.55f;

    /// <summary>How far the ground falls before the road, below all that is ever seen.</summary>
    public const float Below = -8;

    /// <summary>Where the land ends in haze.</summary>
    public const float End = 105;

    // From back to front.
    private static readonly (string Name, float Depth, float Scale, float Sunk)[] _ranges =
        [("far", 100, 8, 0.8f), ("mid", 74, 5, 0.6f), ("near", 50, 3.2f, 0.35f)];

    public static void AddTo(SceneObject root, Transform camera, PlaneWorld world)
    {
        var glow = Color.Lerp(world.Haze, world.Sky.Bottom, 0.6f);
        AddStrip(root, "Horizon", camera, End + 0.2f, Strips.Through(
            (-30, 0, glow.WithAlpha(0)), (0, 0, glow), (8, 0, glow.WithAlpha(0.8f)), (22, 0, glow.WithAlpha(0.25f)),
            (36, 0, glow.WithAlpha(0))));
        // Its depths count from its far end, so that all that stands on it is drawn later.
        AddStrip(root, "Ground", camera, End + 0.1f, Strips.Through(
            (0, 0, world.Haze), (0, 80 - End, Color.Lerp(world.FarGround, world.Haze, 0.35f)), (0, 45 - End, world.FarGround),
            (0, 12 - End, world.NearGround), (0, -End, world.NearGround), (Below, -End, world.NearGround)));
        foreach (var (name, depth, scale, sunk) in _ranges)
            AddRange(root, camera, $"planes/{world.Name}-{name}", depth, scale, sunk);
    }

    private static void AddStrip(SceneObject root, string name, Transform camera, float depth, MeshRenderer strip)
    {
        strip.Order = FlightSky.FarOrder;
        root.Add(name, at: (0, Ground, depth), strip, new FollowCamera { CameraTransform = camera });
    }

    private static void AddRange(SceneObject root, Transform camera, string drawing, float depth, float scale, float sunk)
    {
        const int halfCount = 8;
        // The picture goes on upwards too.
        const float edge = 0.04f;
        var sprite = Content.Art(drawing);
        var (shape, width) = (sprite.Shape, sprite.Shape.Width);
        var (left, right) = (shape.X - halfCount * width, shape.Right + halfCount * width);
        var (bottom, top) = (shape.Y + edge, shape.Top - edge);
        var range = root.Add(drawing, at: (0, Ground - (shape.Y + sunk) * scale, depth),
            new PolygonRenderer
            {
                Sprite = sprite,
                Points = [(left, bottom), (right, bottom), (right, top), (left, top)],
                Order = FlightSky.FarOrder,
            },
            new EndlessRow { _camera = camera, _width = width * scale });
        range.Transform.Scale = (scale, scale, 1);
    }
}
