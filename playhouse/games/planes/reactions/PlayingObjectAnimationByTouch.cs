/*
 * Sets _triggerName on the animator found below at wake, if there is one, and then lets the base
 * begin its pause.
 */
namespace Playhouse.Games.Planes;

/// <summary>Moves at a touch.</summary>
public class PlayingObjectAnimationByTouch : TouchDetector
{
    internal NameId _triggerName = ConstantsPlanes.triggerHit;

    protected Animator? animator { get; private set; }

    protected override void OnWake() => animator = SceneObject.GetBelow<Animator>();

    protected override void ProcessTouchStart()
    {
        animator?.Set(_triggerName);
        base.ProcessTouchStart();
    }
}
