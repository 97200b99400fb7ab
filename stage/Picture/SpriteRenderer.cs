namespace Stage;

/// <summary>Shows a picture in the world.</summary>
public sealed class SpriteRenderer : Renderer
{
    public Sprite? Sprite { get; set; }

    public Color Color { get; set; } = Color.White;

    public bool FlipX { get; set; }

    public bool FlipY { get; set; }

    public override Bounds WorldBounds => default;

    protected internal override void Paint(Painter painter) { }
}
