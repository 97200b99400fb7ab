namespace Playhouse.Games.MagicSchool;

/// <summary>An area in which a view, or what is seen, may move.</summary>
public readonly record struct ViewBounds(Vector2 minXY, Vector2 maxXY)
{
    public ViewBounds() : this(-5, -5, 5, 5) { }

    public ViewBounds(float minX, float minY, float maxX, float maxY) : this((minX, minY), (maxX, maxY)) { }
}
