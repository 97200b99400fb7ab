namespace Playhouse.Games.Boats;

/// <summary>A rectangle in which something may move.</summary>
internal readonly record struct Boundary(Vector2 minXY, Vector2 maxXY)
{
    public Vector2 Clamp(Vector2 place) => (Calc.Clamp(place.X, minXY.X, maxXY.X), Calc.Clamp(place.Y, minXY.Y, maxXY.Y));

    public Boundary MovedBy(Vector2 way) => new(minXY + way, maxXY + way);
}
