namespace Stage;

/// <summary>One sound of a set or playlist, which may fade out by itself.</summary>
internal sealed class PlayedSound(Voice voice, float volume)
{
    private float _share = 1;
    private float _lostEachSecond;

    public bool HasEnded => voice.Ended;

    public void FadeOut(float seconds)
    {
        if (seconds <= 0)
            Stop();
        else
            _lostEachSecond = MathF.Max(_lostEachSecond, _share / seconds);
    }

    public void Stop() => voice.Release();

    /// <param name="level">Of all sounds around it.</param>
    public void Advance(float seconds, float level)
    {
        _share = MathF.Max(0, _share - _lostEachSecond * seconds);
        voice.Volume = volume * _share * level;
        if (_share == 0)
            voice.Release();
    }
}
