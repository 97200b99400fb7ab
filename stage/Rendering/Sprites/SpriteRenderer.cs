namespace Stage;

/// <summary>A flat picture in the world.</summary>
public sealed class SpriteRenderer : Renderer
{
    private Vector2? _size;

    /// <summary>Null shows nothing.</summary>
    public Sprite? Sprite { get; set; }

    /// <summary>Mirrored at its pivot, left to right.</summary>
    public bool FlipX { get; set; }

    /// <summary>Mirrored at its pivot, upside down.</summary>
    public bool FlipY { get; set; }

    /// <summary>Lets it fill any <see cref="Size"/>.</summary>
    public SpriteMode Mode { get; set; }

    /// <summary>The size at which it is drawn, in its object's own units. In the plain mode it is always the sprite's.</summary>
    [NotCopied]
    public Vector2 Size
    {
        get => (Mode == SpriteMode.Plain ? null : _size) ?? Sprite?.Shape.Size ?? Vector2.Zero;
        set => _size = value;
    }

    public override Bounds WorldBounds =>
        Sprite == null ? new Bounds(Transform.Position, Vector3.Zero) : Transform.World.BoundsOf(Shape);

    /// <summary>The drawn rectangle, in its object's own units; mirrored, it has negative sides.</summary>
    internal Rect Shape
    {
        get
        {
            var shape = Mode == SpriteMode.Plain ? Sprite!.Shape : SizedShape;
            if (FlipX)
                (shape.X, shape.Width) = (-shape.X, -shape.Width);
            if (FlipY)
                (shape.Y, shape.Height) = (-shape.Y, -shape.Height);
            return shape;
        }
    }

    /// <summary>The pivot keeps its share of the picture.</summary>
    private Rect SizedShape
    {
        get
        {
            var own = Sprite!.Shape;
            var size = Size;
            return new Rect(own.X * size.X / own.Width, own.Y * size.Y / own.Height, size.X, size.Y);
        }
    }

    /// <summary>
    /// Which point of its texture is seen at a point of the world, in pixels from the texture's lower left. Outside of the sprite it
    /// goes on evenly, for brushes that reach over the edge.
    /// </summary>
    public Vector2 PixelAt(Vector3 world) =>
        Sprite == null ? Vector2.Zero : Sprite.Source.PointAt(Shape.ShareOf(Transform.ToLocal(world)));

    /// <summary>Where in the world a point of its texture is seen: the other way round from <see cref="PixelAt"/>.</summary>
    public Vector3 PointOf(Vector2 pixel) =>
        Sprite == null ? Transform.Position : Transform.ToWorld(Shape.PointAt(Sprite.Source.ShareOf(pixel)));

    /// <summary>Whether a point of the world lies on what is opaque of it.</summary>
    public bool Covers(Vector2 point)
    {
        if (Sprite == null || !WorldBounds.Covers(point))
            return false;
        if (Mode != SpriteMode.Plain || Sprite.Outline.Length == 0)
            return true;
        Vector2 own = Transform.ToLocal(point);
        own = (FlipX ? -own.X : own.X, FlipY ? -own.Y : own.Y);
        var isInside = false;
        foreach (var line in Sprite.Outline)
            for (var i = 0; i < line.Length; i++)
                isInside ^= new OutlineSegment(line[i], line[(i + 1) % line.Length]).IsRightOf(own);
        return isInside;
    }

    protected internal override void Paint(Painter painter)
    {
        var tint = Tint;
        if (Sprite == null || tint == default)
            return;
        if (Mode == SpriteMode.Plain)
            painter.Quad(Material, Sprite.Texture, Transform.World, Shape, Sprite.Source, tint, solid: Sprite.Solid);
        else
            PaintSized(painter, tint);
    }

    internal override void CopyBasics(Component source)
    {
        base.CopyBasics(source);
        _size = ((SpriteRenderer)source)._size;
    }

    private void PaintSized(Painter painter, Color32 tint)
    {
        var space = Transform.World;
        if (FlipX)
            space.XAxis = -space.XAxis;
        if (FlipY)
            space.YAxis = -space.YAxis;
        new ImageBrush(painter, Material, Sprite!.Texture, space, tint) { Solid = Sprite.Solid }
            .Sliced(SizedShape, Sprite.Source, Sprite.Border, 1 / Sprite.PixelsPerUnit, Mode);
    }
}
