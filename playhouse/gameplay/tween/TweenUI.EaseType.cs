/*
 * Names the easing curves a tween can use, which GetEaseFunction turns into functions. No member
 * has a number of its own, so one put in between shifts the numbers of those behind it.
 */
namespace Playhouse.Gameplay;

public sealed partial class TweenUI
{
    /// <summary>Books store these names: they never change.</summary>
    public enum EaseType
    {
        linear, clerp, spring,
        easeInQuad, easeOutQuad, easeInOutQuad,
        easeInCubic, easeOutCubic, easeInOutCubic,
        easeInQuart, easeOutQuart, easeInOutQuart,
        easeInQuint, easeOutQuint, easeInOutQuint,
        easeInSine, easeOutSine, easeInOutSine,
        easeInExpo, easeOutExpo, easeInOutExpo,
        easeInCirc, easeOutCirc, easeInOutCirc,
        easeInBounce, easeOutBounce, easeInOutBounce,
        easeInBack, easeOutBack, easeInOutBack,
        easeInElastic, easeOutElastic, easeInOutElastic,
    }
}
