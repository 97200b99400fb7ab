namespace Playhouse.Books;

/// <summary>How far something is scrolled: it follows a finger, glides on by itself, and comes back from beyond its ends.</summary>
internal sealed class ScrollMotion
{
    /// <summary>The speed, and the distance from <see cref="_aim"/>, below which it has arrived.</summary>
    private const float Standstill = 0.001f;

    /// <summary>0 shows the beginning and 1 the end. Beyond, it comes back once nothing holds it.</summary>
    internal float progress;

    /// <summary>Progress in a steady frame.</summary>
    internal float speed;

    /// <summary>Whether a finger holds it.</summary>
    internal bool scrolling;

    private float _pressProgress;
    private float _prevProgress;

    /// <summary>Where the mouse wheel sends it.</summary>
    private float? _aim;

    /// <summary>Stops all movement, except the way back from beyond an end.</summary>
    public void Halt() => (speed, scrolling, _aim) = (0, false, null);

    public void Hold()
    {
        _pressProgress = _prevProgress = progress;
        (scrolling, _aim) = (true, null);
    }

    /// <summary>The progress after a finger has moved by a distance since <see cref="Hold"/>.</summary>
    public float PulledBy(float way) => _pressProgress + way;

    /// <summary>Glides on by a distance, but not over an end.</summary>
    public void Turn(float way) => (_aim, speed) = (Calc.Clamp01((_aim ?? progress) + way), 0);

    /// <summary>The progress in the next frame.</summary>
    public float Next()
    {
        if (scrolling)
        {
            speed = Calc.Lerp(speed, (progress - _prevProgress) * FrameEasing.SteadyShare, 0.5f);
            return _prevProgress = progress;
        }
        return _aim is { } aim ? GoTo(aim) : Glide();
    }

    private float GoTo(float aim)
    {
        if (MathF.Abs(aim - progress) >= Standstill)
            return Calc.Lerp(progress, aim, Clock.FrameTime * 12);
        _aim = null;
        return aim;
    }

    private float Glide()
    {
        speed *= FrameEasing.LeftOf(0.95f);
        var next = progress + speed * FrameEasing.Frames;
        var beyond = next - Calc.Clamp01(next);
        if (beyond != 0)
        {
            speed *= FrameEasing.LeftOf(0.9f);
            next -= beyond * (MathF.Abs(beyond) < Standstill ? 1 : Calc.Clamp01(Clock.FrameTime * 10));
        }
        if (MathF.Abs(speed) < Standstill)
            speed = 0;
        return next;
    }
}
