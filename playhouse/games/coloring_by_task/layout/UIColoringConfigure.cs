/*
 * Looks up the entry for the current screen shape, then scales the frame and narrows the row of
 * paints by it; a ScreenRatio must have woken before Configure runs.
 */
namespace Playhouse.Games.ColoringByTask;

/// <summary>Fits a picture's frame and the row of paints to the screen.</summary>
internal sealed class UIColoringConfigure : Component
{
    internal UiObjectsData _uiObjectsData = null!;

    /// <summary>The picture's frame.</summary>
    internal Transform _frame = null!;
    internal LayoutRect _rectPaintButtons = null!;

    public void Configure()
    {
        var ratioType = ScreenRatio.Instance!.Type;
        var data = _uiObjectsData.GetUIObjectPositionData(ratioType)
            ?? throw new InvalidOperationException($"{_uiObjectsData} has no entry for a screen of {ratioType}: add one");
        _frame.Scale = data.FrameSize;
        // Offsets count rightward, so the right one is negated: a width of 50 gives 50 and -50.
        _rectPaintButtons.LowerOffset = _rectPaintButtons.LowerOffset.With(Axis.X, data.WidthPaintButton);
        _rectPaintButtons.UpperOffset = _rectPaintButtons.UpperOffset.With(Axis.X, -data.WidthPaintButton);
    }
}
