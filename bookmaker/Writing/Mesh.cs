namespace Bookmaker;

/// <summary>Triangles, which run around to the left.</summary>
/// <param name="Points">In pixels of the drawing from the point that it stands on, y up.</param>
/// <param name="Places">The same points on the picture, in its pixels from the lower left corner; none for what shows none.</param>
internal sealed record Mesh(Vector2[] Points, Vector2[] Places, int[] Triangles)
{
    public (Vector2 Low, Vector2 High) Bounds => (Points.Aggregate(Vector2.Min), Points.Aggregate(Vector2.Max));

    public static Mesh Of(Shape shape, Vector2[] places, int[] triangles)
    {
        var picture = shape.Picture;
        var corner = new Vector2(picture.Corner.X - shape.Pivot.X, shape.Pivot.Y - picture.Corner.Y - picture.Height / picture.Scale);
        return new Mesh(Array.ConvertAll(places, place => place / picture.Scale + corner), places, triangles);
    }
}
