namespace Stage;

/// <summary>An open chain of lines, such as the ground. It has no inside: rays and shapes meet it, points don't.</summary>
public sealed class EdgeCollider : Collider
{
    /// <summary>Set it again after writing into it.</summary>
    public Vector2[] Points { get; set { field = value; Changed(); } } = [];

    internal override void Trace(Outline outline) => outline.AddOpen(Points, Transform.World, Offset);
}
