using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>
/// Brings a dish to the guests, in the child's hand or after a tap. One that nobody takes goes back to its place; one that is served
/// stays with its guest, behind the counter.
/// </summary>
internal sealed class Delivery : Component
{
    internal Dish _dish = null!;

    /// <summary>What the child takes hold of: the dish itself, or what it is pulled after.</summary>
    internal Draggable _hand = null!;

    /// <summary>Sorting order of a served dish, before its guest.</summary>
    private const int ServedOrder = CafePlaces.GuestOrder + 1;

    /// <summary>How far a dish trails behind a hand that rests, in units.</summary>
    private const float Slack = 0.3f;

    private Vector2? _home;
    private Coroutine? _arrival;

    /// <summary>Where the dish stands until it is served.</summary>
    public Vector2 Home => _home ?? _hand.Transform.Position;

    /// <summary>Whether it flies to a guest, or waits there for the mouth to open.</summary>
    public bool IsInFlight => _dish.IsOnItsWay && !_hand.IsDragged;

    public bool IsAtHome => _hand.Enabled && !_dish.IsOnItsWay;

    protected override void OnWake()
    {
        _hand._pickedUp.Add(PickUp);
        _hand._released.Add(_ => LetGo());
        _hand._slipped.Add(PutBack);
        _dish._refused.Add(() => _hand.Home = Home);
        _dish._served.Add(_ => StayWithGuest());
    }

    /// <summary>Flies to the guest who has a wish.</summary>
    public void FlyToGuest()
    {
        if (_dish.IsOnItsWay)
            return;
        _home = Home;
        _hand.Stay();
        _dish.FlyToGuest();
    }

    private void PickUp()
    {
        _home = Home;
        _arrival?.Stop();
        _dish.PickUp();
    }

    private void LetGo()
    {
        _hand.Stay();
        _arrival = StartCoroutine(Arrive());
    }

    private void PutBack()
    {
        _dish.End();
        _hand.Home = Home;
    }

    /// <summary>Waits until the dish has caught up with the hand, and then releases it.</summary>
    private IEnumerator<Wait> Arrive()
    {
        while (Vector2.Distance(Transform.Position, _hand.Transform.Position) > Slack)
            yield return Wait.NextFrame;
        _dish.Release();
    }

    /// <summary>Makes the served dish ignore fingers, which mean the guest behind it.</summary>
    private void StayWithGuest()
    {
        _hand.Enabled = _hand.Get<Collider>()!.Enabled = false;
        Get<SortingGroup>()!.Order = ServedOrder;
    }
}
