using Stage;

namespace Director;

/// <summary>
/// Finds what may give a photosensitive child a seizure: more than three flashes within a second, as WCAG 2.3.1 defines them. What rushes
/// past may look like flashes to it.
/// </summary>
internal sealed class FlashMeter
{
    public const int PicturesPerSecond = 60;

    /// <summary>Within a second: three flashes, each up and down.</summary>
    private const int MostSwings = 6;

    /// <summary>The darker side of a flash is below 0.8, the other lighter by a tenth: no difference above this matters.</summary>
    private const float Brightest = 0.9f;

    private static readonly float[] _linear = [.. Enumerable.Range(0, byte.MaxValue + 1).Select(static value => ToLinear(value / 255f))];

    private readonly SwingCounter _light = new(leastSwing: 0.1f);
    private readonly SwingCounter _red = new(leastSwing: 20f / 320);
    private readonly float[] _luminance = new float[SwingCounter.Columns * SwingCounter.Rows];
    private readonly float[] _redness = new float[SwingCounter.Columns * SwingCounter.Rows];

    public bool IsHarmful => Math.Max(_light.Most, _red.Most) > MostSwings;

    public void Add(Bitmap picture)
    {
        for (var row = 0; row < SwingCounter.Rows; row++)
            for (var column = 0; column < SwingCounter.Columns; column++)
            {
                var color = picture[column * picture.Width / SwingCounter.Columns, row * picture.Height / SwingCounter.Rows];
                var (red, green, blue) = (_linear[color.R], _linear[color.G], _linear[color.B]);
                var point = row * SwingCounter.Columns + column;
                _luminance[point] = Math.Min(0.2126f * red + 0.7152f * green + 0.0722f * blue, Brightest);
                var isSaturated = red >= 0.8f * (red + green + blue);
                _redness[point] = isSaturated ? red - green - blue : 0;
            }
        _light.Add(_luminance);
        _red.Add(_redness);
    }

    private static float ToLinear(float value) => value <= 0.04045f ? value / 12.92f : MathF.Pow((value + 0.055f) / 1.055f, 2.4f);
}
