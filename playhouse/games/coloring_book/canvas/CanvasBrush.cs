namespace Playhouse.Games.ColoringBook;

/// <summary>What a tool does with the paper.</summary>
internal abstract class CanvasBrush : Asset
{
    public virtual BrushGesture Gesture => BrushGesture.Draw;

    /// <summary>Paints at once under the finger that came down.</summary>
    /// <param name="at">In pixels of the sheet, from its lower left.</param>
    public abstract FingerStroke Begin(Sheet sheet, LineConfig line, Vector2 at);

    /// <summary>Reads the pixels of a pattern or sticker, which takes a moment, before a stroke needs them.</summary>
    public virtual void ReadAhead(Sprite texture) { }
}
