namespace Stage;

/// <summary>A volume that moves to each new value within 5 ms, so that changes, stops and pauses don't click.</summary>
internal struct GainRamp
{
    private const int Frames = Mixer.Rate / 200;

    private float _now;
    private float _step;
    private int _left;

    public float Target { get; private set; }

    public readonly bool IsSilent => Target == 0 && _left == 0;

    public void MoveTo(float target)
    {
        if (target == Target)
            return;
        Target = target;
        _left = Frames;
        _step = (target - _now) / Frames;
    }

    public void JumpTo(float target)
    {
        _now = Target = target;
        _left = 0;
    }

    /// <summary>Adds stereo samples at this volume to others.</summary>
    public void Add(ReadOnlySpan<float> samples, Span<float> mix)
    {
        var i = 0;
        for (; _left > 0 && i + 1 < samples.Length; i += 2)
        {
            _now = --_left == 0 ? Target : _now + _step;
            mix[i] += samples[i] * _now;
            mix[i + 1] += samples[i + 1] * _now;
        }
        if (_now == 0)
            return;
        for (; i < samples.Length && i < mix.Length; i++)
            mix[i] += samples[i] * _now;
    }
}
