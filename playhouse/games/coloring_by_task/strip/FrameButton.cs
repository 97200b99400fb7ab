namespace Playhouse.Games.ColoringByTask;

/// <summary>Counts as clicked although the finger, and the row below it, has slid a little.</summary>
internal sealed class FrameButton : Button
{
    /// <summary>How far a finger may slide in pixels. The row doesn't move up and down, so there it is more.</summary>
    private static readonly Vector2 _slide = (50, 150);

    public override void OnPointerUp(PointerEvent pointer)
    {
        base.OnPointerUp(pointer);
        var way = pointer.Position - pointer.PressPosition;
        if (!pointer.IsCancelled && MathF.Abs(way.X) < _slide.X && MathF.Abs(way.Y) < _slide.Y)
            Click();
    }

    public override void OnPointerClick(PointerEvent pointer) { }
}
