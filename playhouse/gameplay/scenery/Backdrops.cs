namespace Playhouse.Gameplay;

/// <summary>Builds the drawing that fills the picture behind a scene, and finds points on it.</summary>
public static class Backdrops
{
    /// <summary>Adds a drawing behind everything. Its parts can answer touches.</summary>
    public static Figure AddBackdrop(this SceneObject root, string drawing)
    {
        var backdrop = root.Add(Content.Figure(drawing));
        backdrop.Add(new SortingGroup { Order = SortingOrders.Backdrop });
        return backdrop.Get<Figure>()!;
    }

    /// <summary>The place in the world of a pixel of the drawing.</summary>
    /// <param name="pixel">Counted from the drawing's upper left corner.</param>
    public static Vector2 PointAt(Vector2 pixel) =>
        new Vector2(pixel.X - Screen.Width / 2, Screen.Height / 2 - pixel.Y) / Screen.PixelsPerUnit;
}
