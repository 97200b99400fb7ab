namespace Stage;

/// <summary>Measures the picture of an object, for colliders that state no size.</summary>
internal ref struct LocalPictureBounds
{
    private readonly Transform _space;
    private Vector2 _min = new(float.PositiveInfinity, float.PositiveInfinity);
    private Vector2 _max = new(float.NegativeInfinity, float.NegativeInfinity);

    private LocalPictureBounds(Transform space) => _space = space;

    /// <summary>
    /// Around all of a figure, the object's own picture, or else all pictures below it, in the object's own units.
    /// </summary>
    public static Rect? Measure(SceneObject of)
    {
        // A figure's own picture is only what was drawn outside of its moving parts, such as its feet.
        if (of.Get<Figure>()?.Data is { Body: { Width: > 0 } body })
            return body;
        var bounds = new LocalPictureBounds(of.Transform);
        if (!bounds.AddOwn(of))
            bounds.AddBelow(of);
        return bounds._max.X > bounds._min.X && bounds._max.Y > bounds._min.Y ? Rect.Between(bounds._min, bounds._max) : null;
    }

    private void AddBelow(SceneObject at)
    {
        foreach (var child in at.Transform.ChildList)
        {
            if (!child.SceneObject.Active)
                continue;
            AddOwn(child.SceneObject);
            AddBelow(child.SceneObject);
        }
    }

    private bool AddOwn(SceneObject at)
    {
        var hasPicture = false;
        foreach (var component in at.ComponentList)
        {
            if (component is not Renderer { Enabled: true } renderer)
                continue;
            // The box that a turned sprite covers is larger than the sprite itself.
            if (renderer is SpriteRenderer { Sprite: not null } sprite)
                hasPicture |= Add(sprite.Shape, at.Transform);
            else if (renderer.WorldBounds is var box)
                hasPicture |= Add(Rect.Between(box.Min, box.Max), null);
        }
        return hasPicture;
    }

    /// <param name="from">Whose space the shape is in; null for the world.</param>
    private bool Add(Rect shape, Transform? from)
    {
        if (shape.Width == 0 || shape.Height == 0)
            return false;
        ReadOnlySpan<Vector2> corners = [shape.Min, shape.Max, new(shape.X, shape.Top), new(shape.Right, shape.Y)];
        foreach (var corner in corners)
        {
            Vector2 own = from == _space ? corner : _space.ToLocal(from?.ToWorld(corner) ?? corner);
            (_min, _max) = (Vector2.Min(_min, own), Vector2.Max(_max, own));
        }
        return true;
    }
}
