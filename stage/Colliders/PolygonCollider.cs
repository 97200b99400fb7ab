namespace Stage;

/// <summary>
/// Any closed shape, of one or several lines; a line inside another one cuts a hole. Without stated lines it has the outline of
/// the picture on its object, or else covers the pictures below it, as they are when it is first needed.
/// </summary>
public sealed class PolygonCollider : Collider
{
    private Vector2[][]? _paths;

    /// <summary>Set it again after writing into one of its lines; null takes those of the picture as it is now.</summary>
    [NotCopied]
    public Vector2[][]? Paths
    {
        get => _paths ??= PictureLines();
        set
        {
            _paths = value;
            Changed();
        }
    }

    /// <summary>The one line of a simple shape, or the first of several.</summary>
    [NotCopied]
    public Vector2[] Points
    {
        get => Paths is [var first, ..] ? first : [];
        set => Paths = [value];
    }

    internal override void Trace(Outline outline)
    {
        foreach (var path in Paths ?? [])
            outline.AddClosed(path, Transform.World, Offset);
    }

    internal override void CopyBasics(Component source)
    {
        base.CopyBasics(source);
        if (((PolygonCollider)source)._paths is { } paths)
            _paths = Array.ConvertAll(paths, static path => (Vector2[])path.Clone());
    }

    private Vector2[][]? PictureLines()
    {
        if (!IsAttached)
            return null;
        if (Get<SpriteRenderer>() is { Mode: SpriteMode.Plain, Sprite.Outline: { Length: > 0 } lines } renderer)
            return Flip(lines, renderer);
        return LocalPictureBounds.Measure(SceneObject) is { } box
            ? [[box.Min, new(box.Right, box.Y), box.Max, new(box.X, box.Top)]]
            : null;
    }

    private static Vector2[][] Flip(Vector2[][] lines, SpriteRenderer renderer)
    {
        var way = new Vector2(renderer.FlipX ? -1 : 1, renderer.FlipY ? -1 : 1);
        return Array.ConvertAll(lines, line => Array.ConvertAll(line, point => new Vector2(point.X * way.X, point.Y * way.Y)));
    }
}
