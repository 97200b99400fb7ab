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

    /// <summary>Scales only the part of a distance that lies beyond 0 or an end, as for a list that is pulled over its end.</summary>
    public static float Stretch(float way, float end, float factor)
    {
        var within = Calc.Clamp(way, 0, end);
        return within + (way - within) * factor;
    }
}
