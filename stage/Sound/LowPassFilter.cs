namespace Stage;

/// <summary>A low-pass filter for stereo samples, made of two simple ones in a row.</summary>
internal struct LowPassFilter
{
    private Vector2 _first;
    private Vector2 _second;

    public void Apply(Span<float> stereo, float frequency)
    {
        var share = frequency < LowPass.Open ? 1 - MathF.Exp(-2 * MathF.PI * frequency / Mixer.Rate) : 1;
        if (share == 1)
        {
            // Nothing jumps when it closes from here.
            _first = _second = new Vector2(stereo[^2], stereo[^1]);
            return;
        }
        for (var i = 0; i < stereo.Length; i += 2)
        {
            _first += (new Vector2(stereo[i], stereo[i + 1]) - _first) * share;
            _second += (_first - _second) * share;
            (stereo[i], stereo[i + 1]) = (_second.X, _second.Y);
        }
    }
}
