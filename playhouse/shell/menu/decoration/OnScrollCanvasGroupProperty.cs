namespace Playhouse.Shell;

/// <summary>A group's alpha while its platform is far from the middle (min), and in it (max).</summary>
public sealed record OnScrollCanvasGroupProperty(UiGroup _canvasGroup, float _minValue, float _maxValue)
{
    public float At(float percentage) => Calc.Lerp(_minValue, _maxValue, percentage);
}
