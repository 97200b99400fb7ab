namespace Stage;

/// <summary>Any closed shape, of one or several lines; a line inside another one cuts a hole. Without stated lines it covers the picture's rectangle.</summary>
public sealed class PolygonCollider : Collider
{
    private Vector2[][]? _paths;

    /// <summary>Set it again after writing into one of its lines.</summary>
    public Vector2[][]? Paths
    {
        get => _paths;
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
        get => _paths is [var first, ..] ? first : [];
        set => Paths = [value];
    }

    internal override void Trace(Outline outline)
    {
        if (_paths == null && PictureFrame.Measure(SceneObject) is { } frame)
            outline.AddClosed([frame.Min, new(frame.Right, frame.Y), frame.Max, new(frame.X, frame.Top)], Transform.World, Offset);
        foreach (var path in _paths ?? [])
            outline.AddClosed(path, Transform.World, Offset);
    }
}
