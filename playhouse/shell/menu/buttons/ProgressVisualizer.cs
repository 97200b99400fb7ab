namespace Playhouse.Shell;

/// <summary>Shows how much of a pack is there: as a number, a bar or a ring, whichever it has.</summary>
public sealed class ProgressVisualizer : Component
{
    internal Label? _text;
    internal Slider? _slider;
    internal Image? _roundFillImage;

    /// <summary>Turns with the end of the ring.</summary>
    internal Transform? _roundFillImageEdge;

    /// <param name="percent">0 to 1.</param>
    public void Show(float percent)
    {
        Span<char> text = stackalloc char[12];
        text.TryWrite($"{(int)(percent * 100)}%", out var length);
        _text?.SetText(text[..length]);
        _roundFillImage?.FillShare = percent;
        _roundFillImageEdge?.Angle = percent * -360;
        _slider?.Value = percent;
    }
}
