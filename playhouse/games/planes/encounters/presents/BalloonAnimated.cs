namespace Playhouse.Games.Planes;

/// <summary>A balloon that pops under a finger and before the plane.</summary>
public sealed class BalloonAnimated : Component, ITriggerEnter
{
    internal Animator _animator = null!;

    /// <summary>Raised once, until it is switched on again.</summary>
    internal readonly SceneEvent _popped = new();

    private static readonly NameId _popTrigger = "_pop";

    private bool _isPopped;

    protected override void OnEnable()
    {
        _isPopped = false;
        ListenUntilDisabled(Gestures.TouchStart, PopUnderFinger);
    }

    /// <summary>A plane that a jelly monster has eaten pops nothing.</summary>
    public void OnTriggerEnter(Collider other)
    {
        if (other.IsPlane() && JellyMonsterMediator.Instance is not { canBalloonPop: false })
            Pop();
    }

    private void PopUnderFinger(Gesture gesture)
    {
        if (gesture.Picked == SceneObject)
            Pop();
    }

    private void Pop()
    {
        if (_isPopped)
            return;
        _isPopped = true;
        _animator.Set(_popTrigger);
        _popped.Raise();
    }
}
