namespace Packer;

/// <summary>Finds where in each area of a map is the most room, between what bounds it and the edges of the map.</summary>
internal static class WidestCircles
{
    /// <param name="map">For each pixel the number of its area, or a negative one.</param>
    public static (int Middle, float Radius)[] Find(int width, int[] map, int count, Func<int, bool> isBound)
    {
        var height = map.Length / width;
        var widest = new (int Middle, float Radius)[count];
        var bounds = NearestPixels.Find(width, height, isBound);
        for (var i = 0; i < map.Length; i++)
            if (map[i] >= 0 && RoomAround(i, bounds[i], width, height) is var radius && radius > widest[map[i]].Radius)
                widest[map[i]] = (i, radius);
        return widest;
    }

    private static float RoomAround(int place, int bound, int width, int height)
    {
        var (y, x) = Math.DivRem(place, width);
        float toEdge = Math.Min(Math.Min(x + 1, width - x), Math.Min(y + 1, height - y));
        if (bound < 0)
            return toEdge;
        var (boundY, boundX) = Math.DivRem(bound, width);
        return MathF.Min(toEdge, MathF.Sqrt((boundX - x) * (boundX - x) + (boundY - y) * (boundY - y)));
    }
}
