namespace Playhouse.Shell;

/// <summary>
/// Shuts all parental gates for a while after a wrong answer, and each further time for twice as long, or a child would guess its way
/// through. A right answer ends that.
/// </summary>
public static class GateLock
{
    // In seconds.
    private const float FirstRest = 10;
    private const float LongestRest = 160;

    private static readonly PerRun<float> _end = new();
    private static readonly PerRun<float> _rest = new();

    public static bool IsShut => Clock.UnscaledTime < _end.Value;

    /// <summary>Asked before a gate opens or takes an answer. False while they are shut, and what was tapped shakes its head.</summary>
    public static bool TryPass()
    {
        if (IsShut && Pointers.LastClicked is { Transform: LayoutRect } tapped)
            (tapped.Get<HeadShake>() ?? tapped.Add<HeadShake>()).Play();
        return !IsShut;
    }

    public static void NoteAnswer(bool isRight)
    {
        _rest.Value = isRight ? 0 : Calc.Clamp(_rest.Value * 2, FirstRest, LongestRest);
        _end.Value = Clock.UnscaledTime + _rest.Value;
    }
}
