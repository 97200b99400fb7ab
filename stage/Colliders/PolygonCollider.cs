namespace Stage;

/// <summary>Any closed shape, of one or several lines; a line inside another one cuts a hole. Without stated lines it covers the picture's rectangle.</summary>
public sealed class PolygonCollider : Collider
{
    /// <summary>Set it again after writing into one of its lines.</summary>
    public Vector2[][]? Paths { get; set { field = value; Changed(); } }

    /// <summary>The one line of a simple shape, or the first of several.</summary>
    [NotCopied]
    public Vector2[] Points
    {
        get => Paths is [var first, ..] ? first : [];
        set => Paths = [value];
    }

    internal override void Trace(Outline outline)
    {
        if (Paths == null && PictureFrame.Measure(SceneObject) is { } frame)
            outline.AddBox(frame, Transform.World);
        foreach (var path in Paths ?? [])
            outline.AddClosed(path, Transform.World, Offset);
    }
}
