namespace Playhouse.Games.ColoringByTask;

/// <summary>Counts as clicked although the finger, and the row below it, has slid a little.</summary>
internal sealed class FrameButton : Button
{
    /// <summary>In pixels, sideways. Up and down the row doesn't move.</summary>
    private const float Slide = 50;

    public override void OnPointerUp(PointerEvent pointer)
    {
        base.OnPointerUp(pointer);
        if (MathF.Abs(pointer.Position.X - pointer.PressPosition.X) < Slide)
            Click();
    }

    public override void OnPointerClick(PointerEvent pointer) { }
}
