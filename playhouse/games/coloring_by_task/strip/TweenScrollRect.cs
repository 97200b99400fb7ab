/*
 * Drives the row's horizontal share towards the target with one tween, whose timing, easing and
 * loops come from the scroll data; Stop ends it.
 */
namespace Playhouse.Games.ColoringByTask;

/// <summary>Scrolls a row by itself, to show that it can be scrolled.</summary>
internal sealed class TweenScrollRect : Component
{
    internal ScrollData _scrollData = null!;
    internal ScrollView _scrollRect = null!;

    private Tween? _scrollTween;

    public void Scroll()
    {
        // A tween still running from an earlier call would write the same share as the new one.
        Stop();
        _scrollTween = Tweens.To(_scrollRect, static view => view.HorizontalShare, static (view, share) => view.HorizontalShare = share,
                _scrollData.TargetNormalizedPosition, _scrollData.Duration)
            .Delay(_scrollData.Delay).Ease(_scrollData.EaseType).Loops(_scrollData.LoopCount, _scrollData.LoopType).BoundTo(this);
        if (_scrollData.IsRelative)
            _scrollTween.Relative();
    }

    public void Stop() => _scrollTween?.Kill();
}
