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

    [NotCopied]
    public override Vector2 Offset
    {
        get
        {
            FitOnce();
            return base.Offset;
        }
    }

    internal override void Trace(Outline outline) => outline.AddBox(Rect.Around(Offset, Size), Transform.World);

    internal override void CopyBasics(Component source)
    {
        base.CopyBasics(source);
        _size = ((BoxCollider)source)._size;
    }

    private void FitOnce()
    {
        if (_size != null || LocalPictureBounds.Measure(SceneObject) is not { } picture)
            return;
        _size = picture.Size;
        StatedOffset ??= picture.Center;
    }
}
