namespace Playhouse.Games.ColoringBook;

/// <summary>A finger on the paper, from its press until its stroke needs no more frames.</summary>
internal sealed class PaintingFinger(PointerEvent pointer, FingerStroke stroke)
{
    /// <summary>In pixels of the picture.</summary>
    private const float LongestDab = 50;

    /// <summary>Place of the finger in pixels of the sheet. It may lie beyond the edges.</summary>
    public Vector2 At { get; private set; }

    /// <summary>The sticker that the finger carries, until it lifts.</summary>
    public SceneObject? Sticker { get; init; }

    public bool IsDown { get; private set; } = true;

    /// <summary>Whether the finger has gone on from where it came down, rather than dabbed.</summary>
    public bool HasDrawn { get; private set; }

    public bool IsOver => stroke.IsOver;

    /// <inheritdoc cref="FingerStroke.PickEdge"/>
    public Vector2? PickEdge() => stroke.PickEdge();

    public void Follow(SpriteRenderer paper)
    {
        if (IsOver)
            return;
        if (IsDown)
            At = paper.PixelAt(pointer.PointAt());
        stroke.Continue(At, Clock.FrameTime);
        if (Sticker != null)
            Sticker.Transform.Position = pointer.PointAt();
        HasDrawn |= Vector2.Distance(pointer.PressPosition, pointer.Position) > LongestDab;
        if (!IsDown || pointer.IsDown)
            return;
        IsDown = false;
        stroke.Lift();
    }
}
