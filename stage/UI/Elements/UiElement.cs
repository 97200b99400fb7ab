namespace Stage;

/// <summary>
/// Something visible on a rectangle: of a canvas, or by itself in the world, where 100 of its pixels are one unit.
/// </summary>
public abstract class UiElement : Renderer, ISizedContent
{
    private NearestAncestor<Canvas> _canvas;
    private NearestAncestor<ClipRect> _clip;

    /// <summary>It blocks what lies below it from pointers.</summary>
    public bool TakesPointers { get; set; } = true;

    public LayoutRect Rect => (LayoutRect)Transform;

    public override Bounds WorldBounds => PixelSpace.BoundsOf(Rect.Shape);

    /// <summary>As large as its content is by itself; null when it has no size of its own.</summary>
    public virtual Vector2? OwnSize => null;

    /// <summary>The canvas above it; null for an element that stands in the world by itself.</summary>
    public Canvas? Canvas => _canvas.From(SceneObject);

    internal ClipRect? Clip => _clip.From(SceneObject);

    internal bool IsOpenToPointers => TakesPointers && Masking != Masking.Mask && Group?.LetsPointersThrough != true;

    /// <summary>Its place in <see cref="UiSystem.Elements"/>.</summary>
    internal int ListPlace { get; set; }

    /// <summary>Where its pixels lie in the world.</summary>
    protected internal Matrix PixelSpace
    {
        get
        {
            var world = Transform.World;
            if (Canvas != null)
                return world;
            return new Matrix(world.XAxis / Screen.PixelsPerUnit, world.YAxis / Screen.PixelsPerUnit, world.ZAxis, world.Origin);
        }
    }

    public virtual SizeRequest SizeRequestOn(Axis axis) => new(0, OwnSize?.On(axis) ?? 0);

    /// <summary>Gives its rectangle the size of its content.</summary>
    public void UseOwnSize()
    {
        if (OwnSize is { } size)
            Rect.Size = size;
    }

    /// <summary>Whether a point of its own space, in pixels, is part of it for pointers.</summary>
    protected internal virtual bool Covers(Vector2 point) => Rect.Shape.Contains(point);

    /// <summary>Its content has become larger or smaller: the rectangle follows if nobody stated its size, and so do layouts.</summary>
    protected void ContentChanged()
    {
        if (!IsAttached)
            return;
        Rect.TakeOwnSize();
        Rect.InvalidateLayout();
    }

    internal override void OnAdded()
    {
        _ = SceneObject.Rect;
        ContentChanged();
    }

    internal override void Enter()
    {
        base.Enter();
        SceneObject.Host.Ui.Add(this);
    }

    internal override void Leave()
    {
        base.Leave();
        SceneObject.Host.Ui.Remove(this);
    }
}
