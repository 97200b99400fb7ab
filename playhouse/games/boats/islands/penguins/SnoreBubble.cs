namespace Playhouse.Games.Boats;

/// <summary>The bubble that the sleeping giant blows. It grows as the penguins' game goes on, and is gone while he is awake.</summary>
public sealed class SnoreBubble : Component
{
    internal PenguinBand _band = null!;
    internal SleepingGiant _giant = null!;

    private const float SmallestSize = 0.7f;
    private const float Growth = 2.6f;

    /// <summary>The share of the way to its size that it grows in a frame.</summary>
    private const float Easing = 0.05f;

    private const float BreathSeconds = 3.2f;

    /// <summary>The share of its size that comes and goes with each breath.</summary>
    private const float Breath = 0.16f;

    private float _size;

    protected override void OnFrame()
    {
        _size = _giant.IsAwake ? 0 : Calc.Lerp(_size, SmallestSize + Growth * _band.Progress, FrameEasing.ShareOf(Easing));
        Transform.Scale = Vector3.One * _size * (1 + Breath * MathF.Sin(Clock.Time * MathF.Tau / BreathSeconds));
    }

    /// <summary>He blows a new one at once.</summary>
    public void Pop() => _size = 0;
}
