using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>A dish in the child's hand, or on its way after a tap: all eyes follow it, and mouths open for it.</summary>
internal sealed class Dish : Component
{
    /// <summary>With the guest who eats it.</summary>
    internal readonly SceneEvent<SceneObject> _served = new();

    /// <summary>It was let go over nobody who could take it, and is to go back to its place.</summary>
    internal readonly SceneEvent _refused = new();
    internal DraggableObject _hold = null!;
    internal WatchingEyesInvoker _eyes = null!;
    internal PlayerDetectedEventInvoker _detector = null!;
    internal TweenMover _flight = null!;
    internal Cafe _cafe = null!;

    private Tween? _way;
    private Routine? _waiting;

    /// <summary>The child carries it, or it flies.</summary>
    public bool IsOnItsWay => _hold.IsDragging();

    protected override void OnFrame()
    {
        if (IsOnItsWay)
            _eyes.TryWatch(Transform.Position);
    }

    protected override void OnDisable()
    {
        StopFlight();
        if (IsOnItsWay)
            End();
    }

    /// <summary>Also out of its flight.</summary>
    public void PickUp()
    {
        StopFlight();
        _hold.SetIsDraggingState(true);
        _eyes.TryEnableWatch();
    }

    public void LetGo()
    {
        if (!IsOnItsWay)
            return;
        // Before the mouths hear that the child's hand is empty: they would close.
        _detector.TryDetect();
        End();
    }

    /// <summary>As if the child carried it to the guest who is wishing, and held it there until that one has swallowed.</summary>
    public void FlyToGuest()
    {
        if (IsOnItsWay)
            return;
        PickUp();
        _waiting = StartRoutine(Fly(_cafe.Wishes.Guest));
    }

    private IEnumerator<Wait> Fly(SceneObject guest)
    {
        yield return _way = _flight.Move(guest.Get<AttachmentContainer>()!.GetItemPlace().Position);
        var animator = guest.Get<CommonCharacterAnimator>()!;
        yield return Wait.While(() => animator.IsBusy() && !animator.IsOpenMouth);
        LetGo();
    }

    private void StopFlight()
    {
        _way?.Kill();
        _waiting?.Stop();
    }

    private void End()
    {
        _hold.SetIsDraggingState(false);
        _eyes.TryDisableWatch();
    }
}
