/*
 * On release, picks the page to settle on from the speed and from the page that was current when
 * the drag began.
 */
using Playhouse.Gameplay;
using Stage;

namespace Director.Trials.Pages;

/// <summary>A swipe turns one page, however long and wild it is.</summary>
internal sealed class PageTurner : UiSnapScroll
{
    private int _held;

    protected override void OnBeginDrag(PointerEvent pointer)
    {
        base.OnBeginDrag(pointer);
        _held = Row.CurrentId;
    }

    protected override void OnEndDrag(PointerEvent pointer)
    {
        var step = MathF.Abs(Speed) > _minThresholdVelocity ? -MathF.Sign(Speed) : 0;
        // Held 2 with step 1 lands on 3, whether 2 or 3 is current by then.
        var isHalfTurned = (Row.CurrentId - _held) * step > 0;
        GoPage(isHalfTurned ? Row.CurrentId : Row.CurrentId + step);
    }
}
