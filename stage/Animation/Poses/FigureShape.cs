namespace Stage;

/// <summary>Reads a figure's tree: its parts in their rest pose, and how high it is.</summary>
internal sealed class FigureShape
{
    // In the names of a part's further pictures, which lie between its child parts and go where it goes.
    private const char ContinuationMark = '~';

    // What stays on the ground when the body moves.
    private static readonly string[] _grounded = ["leg", "wheel", "shadow"];

    private float _bottom = float.MaxValue;
    private float _top = float.MinValue;

    public FigureShape(SceneObject figure)
    {
        Walk(figure.Transform, Matrix.Identity, figure.Get<Figure>() != null, isSeen: true);
        if (_bottom >= _top)
            (_bottom, _top) = figure.Transform is LayoutRect ? (-50, 50) : (0, 1);
    }

    /// <summary>The parts that clips can move, each with its parent's scale as seen from the figure.</summary>
    public List<(Transform Part, float Size)> Parts { get; } = [];

    public float Bottom => _bottom;
    public float Height => _top - _bottom;

    public static bool HangsOn(Transform body, Transform part) =>
        part != body && part.Parent == body.Parent && !IsGrounded(part);

    public static bool IsGrounded(Transform part)
    {
        // Asked whenever a clip begins, so without garbage.
        foreach (var start in _grounded)
            if (part.SceneObject.Name.StartsWith(start, StringComparison.Ordinal))
                return true;
        return false;
    }

    private void Walk(Transform at, in Matrix space, bool isDrawn, bool isSeen)
    {
        if (isSeen)
            Measure(at, space);
        var size = MathF.Max(space.YAxis.Length, 0.01f);
        foreach (var child in at.ChildList)
        {
            var isFigure = child.SceneObject.Get<Figure>() != null;
            // What it wears, and figures with an animator of their own, move by themselves.
            if ((isDrawn && isFigure) || child.SceneObject.Get<FigurePlayer>() != null)
                continue;
            if (!child.SceneObject.Name.Contains(ContinuationMark))
                Parts.Add((child, size));
            // A flame or a beard that only one movement shows doesn't make a drawn figure taller.
            var isChildSeen = isSeen && (child.SceneObject.Active || !(isDrawn || isFigure));
            Walk(child, space * Matrix.From(child.LocalPosition, child.LocalRotation, child.Scale), isDrawn || isFigure, isChildSeen);
        }
    }

    private void Measure(Transform at, in Matrix space)
    {
        if (at.SceneObject.Get<SpriteRenderer>()?.Sprite is { } sprite)
            Measure(sprite.Shape, space);
        // In a frame, a drawn figure has a rectangle too, which says nothing about its size.
        else if (at is LayoutRect rect && at.SceneObject.Get<Figure>() == null)
            Measure(rect.Shape, space);
    }

    private void Measure(Rect shape, in Matrix space)
    {
        var bounds = space.BoundsOf(shape);
        (_bottom, _top) = (MathF.Min(_bottom, bounds.Min.Y), MathF.Max(_top, bounds.Max.Y));
    }
}
