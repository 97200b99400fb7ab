/*
 * Keeps the paint it was last given, shows it, and on Select sends that paint's numbers over the
 * paint channel, so ConfigureColoringObject has to run before Select or IdentifiersData is used.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Shows a paint with its value, and chooses it.</summary>
internal class ColoringUIPaintButton : Component, IColoringPaintConfigurable<PaintColorButtonValueType>
{
    internal Label _uiText = null!;
    internal Renderer _image = null!;

    public PaintColorButtonValueType ColorButtonValueType { get; private set; } = null!;

    public IdentifiersData IdentifiersData => ColorButtonValueType.IdentifiersData;

    public virtual void ConfigureColoringObject(PaintColorButtonValueType paint)
    {
        ColorButtonValueType = paint;
        // Text and color are set only here; changing the paint afterwards doesn't update the
        // button.
        _uiText.Text = paint.PaintColorButtonValue;
        _image.Color = paint.Color;
    }

    public void Select() =>
        Bus.GetChannel<ColoringGameplayPaintChannel>().GetSignal<ColoringGameplayPaintChannel.SelectedPaintId>()
            .Dispatch(IdentifiersData.SelectedIdentifiers);
}
