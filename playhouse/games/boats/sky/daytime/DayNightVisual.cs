/*
 * Keeps a blend of the times of the day and passes it to the subclass through Show. OnStart shows
 * the current time without a transition and subscribes to the controller's change event. Each such
 * event starts a coroutine that moves the blend to the new time and calls Show every frame.
 */
namespace Playhouse.Games.Boats;

/// <summary>A component whose look follows the time of the day, blended as slowly as the sky.</summary>
public abstract class DayNightVisual : Component
{
    private DayNightBlend _blend = DayNightBlend.Of(DayConditions.Morning);
    private Coroutine? _turning;

    protected override void OnStart()
    {
        if (DayNightController.instance is { } day)
        {
            _blend = DayNightBlend.Of(day.currentCondition);
            ListenUntilDestroyed(day._onChange, Turn);
        }
        Show(_blend);
    }

    private protected abstract void Show(DayNightBlend blend);

    private void Turn()
    {
        // Two coroutines at once would both write the blend.
        _turning?.Stop();
        _turning = StartCoroutine(Turn(DayNightController.instance!));
    }

    private IEnumerator<Wait> Turn(DayNightController day)
    {
        // Starts from the blend now shown, so a change in mid-transition doesn't jump.
        var (start, end) = (_blend, DayNightBlend.Of(day.currentCondition));
        for (var elapsed = 0f; elapsed < day._transitionTime;)
        {
            elapsed += Clock.FrameTime;
            // The last frame usually overshoots; the clamp makes it land exactly on the new time.
            _blend = DayNightBlend.Lerp(start, end, Calc.Clamp01(elapsed / day._transitionTime));
            Show(_blend);
            yield return Wait.NextFrame;
        }
    }
}
