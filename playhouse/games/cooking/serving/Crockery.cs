using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>What a drink or a soup is served in. Full, it is brought to a guest, who empties it.</summary>
internal sealed class Crockery : Component
{
    internal Dish _dish = null!;
    internal Delivery _delivery = null!;
    internal TouchReaction _touch = null!;
    internal ItemAttachment _attachment = null!;
    internal EatReactionDispatcher _meal = null!;

    /// <summary>Permits while the dish is full, and fingers can take it.</summary>
    internal DefaultFilter _isFull = null!;

    /// <summary>The guest's movement that empties it.</summary>
    internal string _emptying = "";
    internal float _servedSize = 1;

    /// <summary>Raised when the guest begins to empty it.</summary>
    internal readonly SceneEvent _emptied = new();

    /// <summary>Raised when it was tapped while it is empty.</summary>
    internal readonly SceneEvent _lacksMeal = new();

    public bool IsFull => _isFull.IsPermitted();

    public bool IsInFlight => _delivery.IsInFlight;

    protected override void OnWake() => _dish._served.Add(BeHeldBy);

    /// <summary>Offers itself, now that it is full.</summary>
    public void Offer()
    {
        _isFull.SetState(true);
        _touch.Enabled = true;
        Beckon();
    }

    /// <summary>Draws attention to itself, to be taken.</summary>
    public void Beckon() => _touch.React();

    /// <summary>Flies to the guest who has a wish. An empty one stays.</summary>
    public void FlyToGuest()
    {
        if (IsFull)
            _delivery.FlyToGuest();
        else
            _lacksMeal.Raise();
    }

    private void BeHeldBy(SceneObject guest)
    {
        _touch.Enabled = false;
        _isFull.SetState(false);
        _attachment.Attach(guest);
        Transform.ScaleTo(_servedSize, _attachment._attachDuration);
        _meal.Feed(guest);
        StartCoroutine(BeEmptied(guest.Get<Animator>()!));
    }

    private IEnumerator<Wait> BeEmptied(Animator guest)
    {
        yield return Wait.Until(() => guest.Current.StateName == _emptying);
        _emptied.Raise();
        yield return Wait.While(() => guest.Current.StateName == _emptying);
        Transform.ScaleTo(0, 0.25f).Ease(Ease.InBack).OnDone(() => SceneObject.Destroy());
    }
}
