namespace Stage;

/// <summary>A flat picture in the world.</summary>
public sealed class SpriteRenderer : Renderer, ISpriteHolder
{
    /// <summary>Null shows nothing.</summary>
    public Sprite? Sprite { get; set; }

    /// <summary>Mirrored at its pivot, left to right.</summary>
    public bool FlipX { get; set; }

    /// <summary>Mirrored at its pivot, upside down.</summary>
    public bool FlipY { get; set; }

    public override Bounds WorldBounds =>
        Sprite == null ? new Bounds(Transform.Position, Vector3.Zero) : Transform.World.BoundsOf(Shape);

    /// <summary>In its object's own units; mirrored, it has negative sides.</summary>
    internal Rect Shape
    {
        get
        {
            var shape = Sprite!.Shape;
            if (FlipX)
                (shape.X, shape.Width) = (-shape.X, -shape.Width);
            if (FlipY)
                (shape.Y, shape.Height) = (-shape.Y, -shape.Height);
            return shape;
        }
    }

    /// <summary>
    /// Which point of its texture is seen at a point of the world, in pixels from the texture's lower left. Outside of the sprite it
    /// goes on evenly, for brushes that reach over the edge.
    /// </summary>
    public Vector2 PixelAt(Vector3 world) =>
        Sprite == null ? Vector2.Zero : Sprite.Source.PointAt(Shape.ShareOf(Transform.ToLocal(world)));

    protected internal override void Paint(Painter painter)
    {
        var tint = Tint;
        if (Sprite == null || tint == default)
            return;
        painter.Quad(Material, Sprite.Texture, Transform.World, Shape, Sprite.Source, tint);
    }
}
