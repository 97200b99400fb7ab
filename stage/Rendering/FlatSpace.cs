namespace Stage;

/// <summary>Rectangles in the plane z = 0 of a local space.</summary>
internal static class FlatSpace
{
    /// <summary>The upright box around a rectangle.</summary>
    public static Bounds BoundsOf(this in Matrix space, Rect shape)
    {
        Vector3 along = space.XAxis * shape.Width, up = space.YAxis * shape.Height;
        var size = new Vector3(
            MathF.Abs(along.X) + MathF.Abs(up.X), MathF.Abs(along.Y) + MathF.Abs(up.Y), MathF.Abs(along.Z) + MathF.Abs(up.Z));
        return new Bounds(space.Point(shape.X, shape.Y) + (along + up) / 2, size);
    }

    /// <summary>Where a straight line meets the plane; false when it lies in it, or when the plane is scaled to nothing.</summary>
    public static bool Meet(this in Matrix space, Ray ray, out Vector2 local)
    {
        Vector3 x = space.XAxis, y = space.YAxis;
        var normal = Vector3.Cross(x, y);
        var toPlane = Vector3.Dot(ray.Direction, normal);
        local = default;
        if (MathF.Abs(toPlane) <= normal.Length * 1e-5f)
            return false;
        // What lies behind an upright camera is seen all the same, so the line runs both ways.
        var way = ray.At(Vector3.Dot(space.Origin - ray.Origin, normal) / toPlane) - space.Origin;
        var area = normal.LengthSquared;
        local = new Vector2(Vector3.Dot(Vector3.Cross(way, y), normal) / area, Vector3.Dot(Vector3.Cross(x, way), normal) / area);
        return true;
    }
}
