namespace Playhouse.Games.Cars;

/// <summary>What lies far behind the road: two rows of drawings, the nearer one quicker.</summary>
internal static class RaceBackground
{
    // At which a row shows as large as it was drawn.
    private const float UnitsPerPixel = 0.001f;
    private const float CameraDistance = 30;
    private const float DrawingWidth = 1800;

    // Two drawings of the far row are as long as three of the near one.
    private const float Far = 90;
    private const float Near = 60;
    private const float Length = DrawingWidth * UnitsPerPixel * Far * 2;

    /// <param name="name">What the names of its two drawings begin with.</param>
    /// <param name="ground">The colors below the far row and the near one, which are seen only from high up.</param>
    public static SceneObject Make(string name, (string Bottom, string Top) sky, (string Far, string Near) ground) => new("Background",
        Row($"{name}-row", Far, lower: -13, ground.Far, RoadSortingOrders.Distance),
        Row($"{name}-near", Near, lower: -7, ground.Near, RoadSortingOrders.Distance + 1),
        new BackgroundPiece
        {
            length = Length,
            onSceneCount = 6,
            botColor = Color.Parse(sky.Bottom),
            topColor = Color.Parse(sky.Top),
        });

    private static SceneObject Row(string drawing, float distance, float lower, string ground, int order)
    {
        const float depth = 80;
        var row = new SceneObject(drawing);
        row.Transform.LocalPosition = (0, lower, distance - CameraDistance);
        var sprite = Content.Art(drawing);
        var scale = UnitsPerPixel * distance * Screen.PixelsPerUnit;
        var width = sprite.Shape.Width * scale;
        for (var x = 0f; x < Length - 1; x += width)
        {
            var picture = row.Add(drawing, at: (x - sprite.Shape.X * scale, -sprite.Shape.Y * scale));
            picture.Transform.Scale = new Vector3(scale, scale, 1);
            picture.Add(new SpriteRenderer { Sprite = sprite, Order = order });
        }
        row.Add("Ground", new PolygonRenderer
        {
            Points = [(0, 1), (Length, 1), (Length, -depth), (0, -depth)],
            Color = Color.Parse(ground),
            Order = order,
        });
        return row;
    }
}
