namespace Playhouse.Games.MagicSchool;

/// <summary>Tells how near something stands on the hall's floor. What is nearer is larger, and lies over what is farther.</summary>
/// <param name="Front">The height of the floor's lower edge in the picture.</param>
/// <param name="Back">The height of its upper edge.</param>
internal readonly record struct FloorDepth(float Front, float Back)
{
    public static FloorDepth OfGround
    {
        get
        {
            var floor = Ground.instance!.Collider.WorldBounds;
            return new(floor.Min.Y, floor.Max.Y);
        }
    }

    /// <param name="orders">Those at the back and at the front.</param>
    public int OrderAt(float y, Vector2 orders) => (int)ValueAt(y, orders);

    /// <inheritdoc cref="OrderAt"/>
    public float ValueAt(float y, Vector2 values) => Calc.Lerp(values.X, values.Y, Calc.InverseLerp(Back, Front, y));
}
