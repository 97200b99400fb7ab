namespace Playhouse.Books;

public static class BookMath
{
    /// <summary>The point between two ends that is nearest to another one.</summary>
    public static Vector3 FindClosestPointToLine(Vector3 start, Vector3 end, Vector3 point)
    {
        var way = end - start;
        var along = way.Normalized;
        return start + along * Calc.Clamp(Vector3.Dot(point - start, along), 0, way.Length);
    }

    /// <summary>Multiplies what a way goes beyond 0 or an end, so that whatever is pulled there follows less.</summary>
    public static float Stretch(float way, float end, float factor)
    {
        var within = Calc.Clamp(way, 0, end);
        return within + (way - within) * factor;
    }
}
