using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>A paint pot with its value written on it.</summary>
internal sealed class ColoringButtonRichText : Component, IColoringPaintConfigurable<PaintColorButtonValueType>
{
    internal Label _uiText = null!;

    /// <summary>The paint in the pot.</summary>
    internal Renderer _image = null!;
    internal DeactivationVisualization _deactivationVisualization = null!;

    public PaintColorButtonValueType ColorButtonValueType { get; private set; } = null!;

    public IdentifiersData IdentifiersData => ColorButtonValueType.IdentifiersData;

    public void ConfigureColoringObject(PaintColorButtonValueType paint)
    {
        ColorButtonValueType = paint;
        _uiText.Text = paint.PaintColorButtonValue;
        _image.Color = paint.Color;
        _deactivationVisualization.SetIdentifier(paint.IdentifiersData);
    }

    public void Select() =>
        Bus.GetChannel<ColoringGameplayPaintChannel>().GetSignal<ColoringGameplayPaintChannel.SelectedPaintId>()
            .Dispatch(IdentifiersData.SelectedIdentifiers);
}
