namespace Playhouse.Shell;

/// <summary>Shows how much of a pack is there: as a number, a bar or a ring, whichever it has.</summary>
public sealed class ProgressVisualizer : Component
{
    internal Label? _text;
    internal Slider? _slider;
    internal Image? _roundFillImage;

    /// <summary>Turns with the end of the ring.</summary>
    internal Transform? _roundFillImageEdge;

    /// <summary>
    /// Seconds by which the picture lags behind, so that it moves evenly. It then never runs back before a <see cref="Restart"/>.
    /// </summary>
    internal float _smoothTime;

    /// <summary>Nearer than this, the picture jumps to its goal.</summary>
    private const float SnapDistance = 0.008f;

    private float _goal;
    private float _speed;

    /// <summary>The progress that is displayed at this moment, 0 to 1.</summary>
    public float Shown { get; private set; }

    protected override void OnFrame()
    {
        if (Shown == _goal)
            return;
        var next = Calc.Damp(Shown, _goal, ref _speed, _smoothTime, Clock.FrameTime);
        Paint(_goal - next < SnapDistance ? _goal : next);
    }

    /// <param name="percent">0 to 1.</param>
    public void Show(float percent)
    {
        _goal = _smoothTime > 0 ? MathF.Max(_goal, percent) : percent;
        if (_smoothTime <= 0)
            Paint(percent);
    }

    /// <summary>Takes the picture to what is there at once.</summary>
    public void CatchUp()
    {
        if (Shown != _goal)
            Paint(_goal);
    }

    /// <summary>Nothing is there yet.</summary>
    public void Restart()
    {
        _goal = _speed = 0;
        Paint(0);
    }

    private void Paint(float percent)
    {
        Shown = percent;
        Span<char> text = stackalloc char[12];
        text.TryWrite($"{(int)(percent * 100)}%", out var length);
        _text?.SetText(text[..length]);
        _roundFillImage?.FillAmount = percent;
        _roundFillImageEdge?.Angle = percent * -360;
        _slider?.Value = percent;
    }
}
