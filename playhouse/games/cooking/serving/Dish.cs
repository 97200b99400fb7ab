using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>A dish in the child's hand, or on its way after a tap: all eyes follow it, and mouths open for it.</summary>
internal sealed class Dish : Component
{
    /// <summary>Raised with the guest who eats the dish.</summary>
    internal readonly SceneEvent<SceneObject> _served = new();

    /// <summary>Raised when it was let go over nobody who could take it. It is to go back to its place.</summary>
    internal readonly SceneEvent _refused = new();
    internal DraggableObject _hold = null!;
    internal WatchingEyesInvoker _eyes = null!;
    internal PlayerDetectedEventInvoker _detector = null!;
    internal TweenMover _flight = null!;
    internal Cafe _cafe = null!;
    internal CafeId _kind;

    /// <summary>
    /// Seconds for which a released dish is still offered. A quick hand is there before a waving guest can open its mouth.
    /// </summary>
    private const float OfferTime = 0.1f;

    /// <summary>A dish that is released closer than this to its start is only put back, even if it touches a guest there.</summary>
    private const float MinWay = 1;

    private Vector2 _start;
    private Tween? _way;
    private Coroutine? _waiting;

    /// <summary>Whether the child carries it, or it flies.</summary>
    public bool IsOnItsWay => _hold.IsDragging();

    public bool TastesOf(CafeId taste) => Get<IObjectIdentifier>()!.Identifiers.Contains((int)taste);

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

    /// <summary>Takes the dish into the child's hand, also out of its flight.</summary>
    public void PickUp()
    {
        StopFlight();
        if (!IsOnItsWay)
        {
            _start = Transform.Position;
            _cafe.Name(_kind);
        }
        _hold.SetIsDraggingState(true);
        OpenMouths();
        _eyes.TryEnableWatch();
    }

    /// <summary>Offers the dish for a moment. It has to stay there until it is served or refused.</summary>
    public void Release()
    {
        if (!IsOnItsWay)
            return;
        StopFlight();
        OpenMouths();
        _waiting = StartCoroutine(Offer());
    }

    /// <summary>Flies to the guest who has a wish, and waits there until that one has swallowed.</summary>
    public void FlyToGuest()
    {
        if (IsOnItsWay)
            return;
        PickUp();
        _waiting = StartCoroutine(Fly(_cafe.Wishes.Guest));
    }

    /// <summary>Ends its way, wherever it is: nobody looks at it any more.</summary>
    public void End()
    {
        _hold.SetIsDraggingState(false);
        _eyes.TryDisableWatch();
    }

    /// <summary>
    /// Opens the mouths of guests whom the dish touches already. A high pile may do so on the table, where no new contact tells them.
    /// </summary>
    private void OpenMouths()
    {
        foreach (var guest in Touched())
            guest.Get<CharacterMouthStateController>()!.OpenMouth(Get<Collider>()!);
    }

    private IEnumerable<SceneObject> Touched() => _cafe.Guests.Where(guest => guest.Get<Collider>()!.Overlaps(Get<Collider>()!));

    private IEnumerator<Wait> Fly(SceneObject guest)
    {
        yield return _way = _flight.Move(guest.Get<AttachmentContainer>()!.GetItemPlace().Position);
        var animator = guest.Get<CommonCharacterAnimator>()!;
        yield return Wait.While(() => animator.IsBusy() && !animator.IsOpenMouth);
        BeTaken(guest);
    }

    private IEnumerator<Wait> Offer()
    {
        yield return Wait.Seconds(OfferTime);
        var isPutBack = Vector2.Distance(Transform.Position, _start) < MinWay;
        BeTaken(isPutBack ? null : Touched()
            .Where(static guest => guest.Get<CommonCharacterAnimator>()!.IsOpenMouth)
            .MinBy(guest => Vector2.Distance(guest.Transform.Position, Transform.Position)));
    }

    /// <param name="guest">The guest who expects the dish; by default anybody near by.</param>
    private void BeTaken(SceneObject? guest)
    {
        _detector.ResetToDefault();
        if (guest != null)
            _detector.CacheByCollider(guest.Get<Collider>()!);
        // Before the mouths hear that the child's hand is empty: they would close.
        _detector.TryDetect();
        End();
    }

    private void StopFlight()
    {
        _way?.Kill();
        _waiting?.Stop();
    }
}
