namespace Stage;

/// <summary>A rectangle. Without a stated size it covers its figure, or else the picture on or below its object.</summary>
public sealed class BoxCollider : Collider
{
    private Vector2? _size;

    /// <summary>Width and height in the object's own units. The picture is measured when they are first needed.</summary>
    [NotCopied]
    public Vector2 Size
    {
        get
        {
            FitOnce();
            return _size ?? Vector2.One;
        }
        set
        {
            _size = value;
            Changed();
        }
    }

    /// <summary>The least width and height in the world, however small its object is. At scale 0 nothing is left.</summary>
    public float LeastSize { get; set { field = value; Changed(); } }

    [NotCopied]
    public override Vector2 Offset
    {
        get
        {
            FitOnce();
            return base.Offset;
        }
    }

    internal override void Trace(Outline outline)
    {
        ref readonly var world = ref Transform.World;
        var size = (AtLeast(Size.X, world.XAxis), AtLeast(Size.Y, world.YAxis));
        outline.AddBox(Rect.Around(Offset, size), world);
    }

    internal override void CopyBasics(Component source)
    {
        base.CopyBasics(source);
        _size = ((BoxCollider)source)._size;
    }

    private float AtLeast(float side, Vector2 axis) =>
        axis == Vector2.Zero ? side : MathF.Max(side, LeastSize / axis.Length);

    private void FitOnce()
    {
        if (_size != null || LocalPictureBounds.Measure(SceneObject) is not { } picture)
            return;
        _size = picture.Size;
        StatedOffset ??= picture.Center;
    }
}
