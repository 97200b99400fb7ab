namespace Stage;

/// <summary>A lookup table for the colors of a gradient, quick enough for thousands of particles.</summary>
internal sealed class ColorTable
{
    private const int Steps = 64;

    private readonly Color[] _colors = new Color[Steps + 2];
    private Gradient? _source;
    private int _version = -1;

    /// <summary>Looks whether the gradient has changed; without one all is white.</summary>
    public void Follow(Gradient? source)
    {
        var version = source?.Version ?? 0;
        if (_version == version && _source == source)
            return;
        (_source, _version) = (source, version);
        for (var i = 0; i < _colors.Length; i++)
            _colors[i] = source?.At(i / (float)Steps) ?? Color.White;
    }

    public Color At(float share)
    {
        var place = share * Steps;
        var step = (int)place;
        ref readonly var color = ref _colors[step];
        return color + (_colors[step + 1] - color) * (place - step);
    }
}
