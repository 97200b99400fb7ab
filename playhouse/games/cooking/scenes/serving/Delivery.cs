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

    /// <summary>Before its guest.</summary>
    private const int ServedOrder = CafePlaces.GuestOrder + 1;

    /// <summary>As far as a dish trails a hand that rests.</summary>
    private const float Slack = 0.3f;

    private Vector2? _home;
    private Coroutine? _arrival;

    /// <summary>Where it stands until it is served.</summary>
    public Vector2 Home => _home ?? _hand.Transform.Position;

    public bool IsAtHome => _hand.Enabled && !_dish.IsOnItsWay;

    protected override void OnWake()
    {
        _hand._pickedUp.Add(PickUp);
        _hand._released.Add(_ => LetGo());
        _dish._refused.Add(() => _hand.Home = Home);
        _dish._served.Add(_ => StayWithGuest());
    }

    /// <summary>To the one who wishes.</summary>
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

    /// <summary>It is judged by where it was led.</summary>
    private IEnumerator<Wait> Arrive()
    {
        while (Vector2.Distance(Transform.Position, _hand.Transform.Position) > Slack)
            yield return Wait.NextFrame;
        _dish.Release();
    }

    /// <summary>Fingers mean the guest behind it.</summary>
    private void StayWithGuest()
    {
        _hand.Enabled = _hand.Get<Collider>()!.Enabled = false;
        Get<SortingGroup>()!.Order = ServedOrder;
    }
}
