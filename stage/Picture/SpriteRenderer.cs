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

    /// <summary>Adds its light to what lies behind, for glows.</summary>
    public bool IsAdditive { get; set; }

    public override Bounds WorldBounds
    {
        get
        {
            ref readonly var world = ref Transform.World;
            if (Sprite == null)
                return new Bounds(world.Origin, Vector3.Zero);
            var shape = Shape;
            Vector3 along = world.XAxis * shape.Width, up = world.YAxis * shape.Height;
            var size = new Vector3(
                MathF.Abs(along.X) + MathF.Abs(up.X), MathF.Abs(along.Y) + MathF.Abs(up.Y), MathF.Abs(along.Z) + MathF.Abs(up.Z));
            return new Bounds(world.Point(shape.X, shape.Y) + (along + up) * 0.5f, size);
        }
    }

    private Rect Shape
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

    protected internal override void Paint(Painter painter)
    {
        var tint = Tint;
        if (Sprite == null || tint == default)
            return;
        if (IsAdditive)
            tint.A = 0;
        painter.Quad(Material, Sprite.Texture, Transform.World, Shape, Sprite.Source, tint);
    }
}
