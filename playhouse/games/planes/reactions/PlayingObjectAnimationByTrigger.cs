namespace Playhouse.Games.Planes;

/// <summary>Moves when it is told to, as by an event of its scene.</summary>
public class PlayingObjectAnimationByTrigger : HeroTriggerDetector
{
    internal NameId _triggerAnimationName = ConstantsPlanes.triggerHit;

    private Animator? _animator;

    protected sealed override void OnWake()
    {
        _animator = SceneObject.GetBelow<Animator>();
        Init();
    }

    public void PlayObjectAnimation() => PlayAnimation(_triggerAnimationName);

    protected virtual void Init() { }

    protected virtual void PlayAnimation(NameId trigger) => _animator?.Set(trigger);
}
