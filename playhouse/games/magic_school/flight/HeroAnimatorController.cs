namespace Playhouse.Games.MagicSchool;

/// <summary>Lets the raccoon on its broom move as fast as it flies, snap at food, and reel when it is hit.</summary>
public sealed class HeroAnimatorController : AcceleratingObject
{
    private static readonly NameId AnimatorSpeed = "AnimatorSpeed";
    private static readonly NameId CollectItem = "CollectItem";
    private static readonly NameId Hit = "Hit";

    /// <summary>
    /// It has the triggers "CollectItem" and "Hit", and the number "AnimatorSpeed", 1 as written, from which only the flying loop takes
    /// its speed.
    /// </summary>
    internal Animator _animator = null!;
    internal readonly SceneEvent CollectFood = new();

    private bool _canAnimateCollectItem = true;

    public HeroAnimatorController()
    {
        _defaultSpeed = 1;
        _acceleratedSpeed = 1.5f;
    }

    protected override void OnStart()
    {
        base.OnStart();
        DisableAnimator();
    }

    public void EnableAnimator()
    {
        EnableCollectItemAnimation();
        _animator.Enabled = true;
    }

    public void DisableAnimator()
    {
        _animator.SwitchOff();
        SetInitialSpeed();
    }

    public void TriggerCollectItemAnimation()
    {
        if (!_canAnimateCollectItem)
            return;
        CollectFood.Raise();
        _animator.Set(CollectItem);
        DisableCollectItemAnimation();
    }

    public void TriggerHitAnimation()
    {
        _animator.Set(Hit);
        // It may cut the snap off, which then can't tell that it is over.
        EnableCollectItemAnimation();
    }

    /// <summary>For the end of the movement that snaps at food: until then no other one begins.</summary>
    public void EnableCollectItemAnimation() => _canAnimateCollectItem = true;

    public void DisableCollectItemAnimation() => _canAnimateCollectItem = false;

    public override void SetSpeedTo(float updatedSpeed, float duration, bool isForced) => _animator.Set(AnimatorSpeed, updatedSpeed);

    protected override void Subscribe()
    {
        base.Subscribe();
        _flightEvents.BarAnimationCompleted.Add(EnableAnimator);
        _flightEvents.ResetGame.Add(DisableAnimator);
        _flightEvents.CollectItem.Add(TriggerCollectItemAnimation);
        _flightEvents.HitObstacle.Add(TriggerHitAnimation);
    }

    protected override void Unsubscribe()
    {
        base.Unsubscribe();
        _flightEvents.BarAnimationCompleted.Remove(EnableAnimator);
        _flightEvents.ResetGame.Remove(DisableAnimator);
        _flightEvents.CollectItem.Remove(TriggerCollectItemAnimation);
        _flightEvents.HitObstacle.Remove(TriggerHitAnimation);
    }
}
