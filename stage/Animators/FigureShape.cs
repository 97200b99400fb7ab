namespace Stage;

/// <summary>Reads a figure's tree: its parts in their rest pose, and how high it is.</summary>
internal sealed class FigureShape
{
    // What stays on the ground when the body moves.
    private static readonly string[] _grounded = ["leg", "wheel", "shadow"];

    private float _bottom = float.MaxValue;
    private float _top = float.MinValue;

    public FigureShape(SceneObject figure)
    {
        Walk(figure.Transform, Matrix.Identity);
        if (_bottom > _top)
            (_bottom, _top) = (0, 1);
    }

    public List<Transform> Parts { get; } = [];
    public float Bottom => _bottom;
    public float Height => MathF.Max(_top - _bottom, 0.01f);

    public static bool HangsOn(Transform body, Transform part) =>
        part != body && part.Parent == body.Parent
        && !_grounded.Any(g => part.SceneObject.Name.StartsWith(g, StringComparison.Ordinal));

    private void Walk(Transform at, in Matrix space)
    {
        if (at.SceneObject.Get<SpriteRenderer>()?.Sprite is { } sprite)
            Measure(sprite.Shape, space);
        foreach (var child in at.ChildList)
        {
            // A figure below this one has an animator of its own.
            if (child.SceneObject.Get<FigurePlayer>() != null)
                continue;
            Parts.Add(child);
            Walk(child, space * Matrix.From(child.LocalPosition, child.LocalRotation, child.Scale));
        }
    }

    private void Measure(Rect shape, in Matrix space)
    {
        for (var corner = 0; corner < 4; corner++)
        {
            var y = space.Point(corner % 2 == 0 ? shape.X : shape.Right, corner < 2 ? shape.Y : shape.Top).Y;
            (_bottom, _top) = (MathF.Min(_bottom, y), MathF.Max(_top, y));
        }
    }
}
