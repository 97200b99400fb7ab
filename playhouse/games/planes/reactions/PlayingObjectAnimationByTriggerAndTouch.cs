/*
 * Leads a finger and the plane to one PlayAnimation, so either sets the trigger and starts the
 * pause for touches.
 */
namespace Playhouse.Games.Planes;

/// <summary>Moves at a touch, and when the plane flies into it.</summary>
public class PlayingObjectAnimationByTriggerAndTouch : HeroTriggerAndTouchDetector
{
    internal NameId _triggerAnimationName = ConstantsPlanes.triggerHit;

    protected Animator? animator { get; private set; }

    protected override void OnWake() => animator = SceneObject.GetBelow<Animator>();

    protected override void ProcessTouchStart() => PlayAnimation();

    protected override void ProcessTriggerEvent() => PlayAnimation();

    protected virtual void PlayAnimation()
    {
        animator?.Set(_triggerAnimationName);
        // The pause holds back fingers only; ProcessTriggerEvent never asks canTouch.
        SetDelayForTouching();
    }
}
