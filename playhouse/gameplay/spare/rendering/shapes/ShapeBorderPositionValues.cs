namespace Playhouse.Gameplay;

/// <summary>The corners of a rectangle with its middle.</summary>
public sealed class ShapeBorderPositionValues(float minX, float minY, float maxX, float maxY)
{
    public Vector2 MinValues { get; set; } = (minX, minY);
    public Vector2 MaxValues { get; set; } = (maxX, maxY);

    /// <summary>The middle of the rectangle as it was made; <see cref="GetCenter"/> follows the corners.</summary>
    public Vector2 Center { get; set; } = ((minX + maxX) / 2, (minY + maxY) / 2);

    /// <summary>The distance from the middle to a corner.</summary>
    public float Offset { get; set; } = Vector2.Distance((minX, minY), (maxX, maxY)) / 2;

    public Vector2 GetCenter() => (MinValues + MaxValues) / 2;
}
