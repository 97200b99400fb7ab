namespace Stage;

/// <summary>A part of a drawn figure.</summary>
/// <param name="Parent">Index of the part that it hangs on; -1 for the figure itself.</param>
/// <param name="Position">Its pivot, in world units from its parent's.</param>
/// <param name="Sprite">Null for a place that others are put into.</param>
public sealed record FigurePart(string Name, int Parent, Vector2 Position, Sprite? Sprite)
{
    /// <summary>Whether it is hidden at first, as another variant of its place is shown.</summary>
    public bool Hidden { get; init; }

    /// <summary>Whether it is no part by itself, but what its parent draws behind or between child parts.</summary>
    public bool IsContinuation { get; init; }
}
