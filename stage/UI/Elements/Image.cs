namespace Stage;

/// <summary>A picture on a rectangle. Without a picture it is a plain rectangle of its color.</summary>
public class Image : UiElement
{
    private Sprite? _statePicture;

    public Sprite? Sprite
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            ContentChanged();
        }
    }

    /// <summary>The largest size with the picture's own proportions inside the rectangle.</summary>
    public bool PreservesAspect { get; set; }

    /// <summary>Stretches a picture that has borders only between them.</summary>
    public bool IsSliced { get; set; } = true;

    public ImageFill Fill { get; set; }

    /// <summary>How much of the picture is shown, 0 to 1; only with a <see cref="Fill"/>.</summary>
    public float FillAmount { get; set; } = 1;

    public override Vector2? OwnSize => Sprite?.Size;

    /// <summary>Shown instead of <see cref="Sprite"/> while a control is pressed or switched off.</summary>
    internal void Show(Sprite? statePicture) => _statePicture = statePicture;

    protected internal override void Paint(Painter painter)
    {
        var tint = Tint;
        if (tint == default)
            return;
        var sprite = _statePicture ?? Sprite;
        var brush = new ImageBrush(painter, Material, sprite?.Texture ?? SceneObject.Host.Ui.Plain, PixelSpace, tint)
        {
            Solid = sprite?.Solid,
        };
        var source = sprite?.Source ?? new Rect(0, 0, 1, 1);
        var shape = PreservesAspect && sprite != null ? Fit(sprite.Size) : Rect.Shape;

        if (Fill is ImageFill.Clockwise or ImageFill.CounterClockwise)
            brush.Round(shape, source, Calc.Clamp01(FillAmount) * (Fill == ImageFill.Clockwise ? 1 : -1));
        else if (Fill != ImageFill.Whole)
            brush.Part(shape, source, Fill, Calc.Clamp01(FillAmount));
        else if (IsSliced && sprite != null && sprite.Border != default)
            brush.Sliced(shape, source, sprite.Border, Screen.PixelsPerUnit / sprite.PixelsPerUnit, SpriteMode.Sliced);
        else
            brush.Whole(shape, source);
    }

    private Rect Fit(Vector2 size)
    {
        var shape = Rect.Shape;
        var scale = MathF.Min(shape.Width / size.X, shape.Height / size.Y);
        // The spare room lies around the pivot as the rectangle does.
        return new Rect(-size.X * scale * Rect.Pivot.X, -size.Y * scale * Rect.Pivot.Y, size.X * scale, size.Y * scale);
    }
}
