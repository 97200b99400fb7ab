namespace Packer;

/// <summary>Finds where in each area of a map is the most room, between what bounds it and the edges of the map.</summary>
internal static class WidestCircles
{
    /// <param name="map">For each pixel the number of its area, or a negative one.</param>
    public static (int Middle, float Radius)[] Find(int width, int[] map, int count, Func<int, bool> isBound)
    {
        var widest = new (int Middle, float Radius)[count];
        var radii = FindAll(width, map.Length / width, isBound);
        for (var i = 0; i < map.Length; i++)
            if (map[i] >= 0 && radii[i] > widest[map[i]].Radius)
                widest[map[i]] = (i, radii[i]);
        return widest;
    }

    /// <summary>The radius of the widest clear circle around each pixel.</summary>
    public static float[] FindAll(int width, int height, Func<int, bool> isBound)
    {
        var bounds = NearestPixels.Find(width, height, isBound);
        var radii = new float[bounds.Length];
        for (var i = 0; i < radii.Length; i++)
            radii[i] = RadiusAround(i, bounds[i], width, height);
        return radii;
    }

    private static float RadiusAround(int place, int bound, int width, int height)
    {
        var (y, x) = Math.DivRem(place, width);
        float toEdge = Math.Min(Math.Min(x + 1, width - x), Math.Min(y + 1, height - y));
        if (bound < 0)
            return toEdge;
        var (boundY, boundX) = Math.DivRem(bound, width);
        return MathF.Min(toEdge, MathF.Sqrt((boundX - x) * (boundX - x) + (boundY - y) * (boundY - y)));
    }
}
