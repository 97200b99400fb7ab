/*
 * Finds the box around an object's enabled renderers, in that object's own space. One min and max
 * pair is passed by reference through the whole walk, and each shape widens it by its corners. The
 * objects below are visited only when the object itself adds nothing.
 */
namespace Stage;

/// <summary>Measures the picture of an object, for colliders that state no size.</summary>
internal static class PictureFrame
{
    /// <summary>Around the object's own picture, or else around all pictures below it, in the object's own units.</summary>
    public static Rect? Measure(SceneObject of)
    {
        var (min, max) = (new Vector2(float.PositiveInfinity, float.PositiveInfinity), new Vector2(float.NegativeInfinity, float.NegativeInfinity));
        if (!AddOwn(of, of.Transform, ref min, ref max))
            AddBelow(of, of.Transform, ref min, ref max);
        // With nothing added the limits are still inverted, so this gives null, as it does for a
        // box without width or height.
        return max.X > min.X && max.Y > min.Y ? Rect.Between(min, max) : null;
    }

    private static void AddBelow(SceneObject at, Transform space, ref Vector2 min, ref Vector2 max)
    {
        foreach (var child in at.Transform.ChildList)
        {
            // Skips all that lies below an inactive child too.
            if (!child.SceneObject.Active)
                continue;
            AddOwn(child.SceneObject, space, ref min, ref max);
            // Goes on even when the child has a picture, unlike Measure with its own object.
            AddBelow(child.SceneObject, space, ref min, ref max);
        }
    }

    private static bool AddOwn(SceneObject at, Transform space, ref Vector2 min, ref Vector2 max)
    {
        var hasPicture = false;
        foreach (var component in at.ComponentList)
        {
            if (component is not Renderer { Enabled: true } renderer)
                continue;
            // The box that a turned sprite covers is larger than the sprite itself.
            if (renderer is SpriteRenderer { Sprite: { } sprite } shown)
                hasPicture |= Add(Flipped(sprite.Shape, shown), at.Transform, space, ref min, ref max);
            else
                hasPicture |= Add(Flat(renderer.WorldBounds), null, space, ref min, ref max);
        }
        return hasPicture;
    }

    private static bool Add(Rect shape, Transform? from, Transform space, ref Vector2 min, ref Vector2 max)
    {
        // An empty shape doesn't count as a picture, so Measure can still turn to the objects
        // below.
        if (shape.Width == 0 || shape.Height == 0)
            return false;
        // All four are needed, as any of them may be outermost once turned.
        ReadOnlySpan<Vector2> corners = [shape.Min, shape.Max, new(shape.X, shape.Top), new(shape.Right, shape.Y)];
        foreach (var corner in corners)
        {
            Vector3 point = new(corner.X, corner.Y);
            // Without a space of its own the corner is already in the world; in the target space
            // it needs no conversion.
            Vector2 local = from == space ? point : space.ToLocal(from?.ToWorld(point) ?? point);
            (min, max) = (Vector2.Min(min, local), Vector2.Max(max, local));
        }
        return true;
    }

    private static Rect Flat(Bounds bounds) => Rect.Between(bounds.Min, bounds.Max);

    /// <summary>
    /// Mirrors around the object's origin: X from -1 to 3 becomes -3 to 1, so the old right edge
    /// gives the new left.
    /// </summary>
    private static Rect Flipped(Rect shape, SpriteRenderer shown) => new(
        shown.FlipX ? -shape.Right : shape.X, shown.FlipY ? -shape.Top : shape.Y, shape.Width, shape.Height);
}
