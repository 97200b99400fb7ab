/*
 * Keeps the present mix and hands it to Show, once at the start and then in each frame of a blend.
 * The controller's change event begins a blend, and without a controller the look stays that of
 * the morning.
 */
namespace Playhouse.Games.Boats;

/// <summary>A component whose look follows the time of the day, blended as slowly as the sky.</summary>
public abstract class DayFollower : Component
{
    private DayMix _mix = DayMix.Of(DayConditions.Morning);
    private Routine? _turning;

    protected override void OnStart()
    {
        if (DayNightController.instance is { } day)
        {
            _mix = DayMix.Of(day.currentCondition);
            day._onChange.Add(Turn);
        }
        Show(_mix);
    }

    protected override void OnDestroy() => DayNightController.instance?._onChange.Remove(Turn);

    private protected abstract void Show(DayMix mix);

    private void Turn()
    {
        _turning?.Stop();
        _turning = StartRoutine(Turn(DayNightController.instance!));
    }

    private IEnumerator<Wait> Turn(DayNightController day)
    {
        // Starting from the mix reached so far keeps the look from jumping when a new change
        // interrupts a blend.
        var (start, end) = (_mix, DayMix.Of(day.currentCondition));
        for (var elapsed = 0f; elapsed < day._transitionTime;)
        {
            elapsed += Clock.FrameTime;
            _mix = DayMix.Lerp(start, end, Calc.Clamp01(elapsed / day._transitionTime));
            Show(_mix);
            yield return Wait.NextFrame;
        }
    }
}
