namespace Playhouse.Gameplay;

/// <summary>Takes samples of the frame rate. Switching it off ends the measuring, and it has to be begun again.</summary>
public sealed class FpsCounter : Component, ICounterBehaviour, IResettableBehaviour
{
    /// <summary>Seconds of game time for one sample.</summary>
    internal float _updateTime = 0.5f;

    private Coroutine? _sampling;
    private int _framesReached;
    private int _current;
    private int _min = int.MaxValue;
    private int _max = int.MinValue;
    private float _average;

    public void Begin()
    {
        _sampling?.Stop();
        ResetToDefault();
        _sampling = StartCoroutine(Sample(Wait.Seconds(_updateTime)));
    }

    public void End() => _sampling?.Stop();

    /// <summary>Forgets all samples and goes on measuring.</summary>
    public void ResetToDefault()
    {
        _framesReached = 0;
        _current = 0;
        _min = int.MaxValue;
        _max = int.MinValue;
        _average = 0;
    }

    public int GetCurrent() => _current;

    /// <summary>The greatest number there is before the first sample.</summary>
    public int GetMin() => _min;

    /// <summary>The least number there is before the first sample.</summary>
    public int GetMax() => _max;

    public float GetAverage() => _average;

    /// <summary>Counts another sample into the average.</summary>
    public float UpdateAverage(int sample)
    {
        _framesReached++;
        return _average += (sample - _average) / _framesReached;
    }

    private IEnumerator<Wait> Sample(Wait wait)
    {
        while (Enabled)
        {
            var (frames, time) = (Clock.FrameCount, Clock.UnscaledTime);
            yield return wait;
            _current = (int)MathF.Round((Clock.FrameCount - frames) / (Clock.UnscaledTime - time));
            UpdateAverage(_current);
            _min = Math.Min(_min, _current);
            _max = Math.Max(_max, _current);
        }
    }
}
