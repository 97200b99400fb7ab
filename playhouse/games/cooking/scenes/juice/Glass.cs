using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>A glass from the spout to the last sip.</summary>
internal sealed class Glass : Component
{
    internal Dish _dish = null!;
    internal Carriable _hand = null!;
    internal Tickles _touch = null!;
    internal ObjectIdentifier _identifier = null!;
    internal JuiceLevel _level = null!;
    internal JuiceStream _stream = null!;
    internal GlassFill _fill = null!;
    internal ItemAttachment _attachment = null!;
    internal EatReactionDispatcher _meal = null!;
    internal readonly SceneEvent _lacksJuice = new();

    /// <summary>Fingers can take it.</summary>
    internal DefaultFilter _isFull = null!;

    /// <summary>Seconds of sipping.</summary>
    private const float SipTime = 1.2f;

    /// <summary>So that the straw is seen above it.</summary>
    private const float ServedSize = 0.62f;

    private Vector3 _place;

    public bool IsFull => _isFull.IsPermitted();

    protected override void OnWake()
    {
        _place = Transform.Position;
        _fill._colorSetted.Add(_fill.Fill);
        _fill._glassFilled.Add(Offer);
        _hand._pickedUp.Add(_dish.PickUp);
        _hand._letGo.Add(_ => LetGo());
        _dish._refused.Add(() => _hand.Home = _place);
        _dish._served.Add(BeDrunk);
    }

    /// <summary>Gets its juice from the spout.</summary>
    public void Pour(Material? juice, IEnumerable<CafeId> tastes)
    {
        _identifier.List([CafeId.Juice, .. tastes]);
        _stream.Flow(juice, Blender.PourTime);
    }

    /// <summary>The juice would miss one that wobbles.</summary>
    public void StandStill() => _touch.Enabled = false;

    /// <summary>Would like to be taken.</summary>
    public void Beckon() => _touch.Answer();

    /// <summary>To the guest who wishes. An empty one stays.</summary>
    public void FlyToGuest()
    {
        if (!IsFull)
        {
            _lacksJuice.Raise();
            return;
        }
        _hand.Stay();
        _dish.FlyToGuest();
    }

    private void Offer()
    {
        _isFull.SetState(true);
        _touch.Enabled = true;
        Beckon();
    }

    private void LetGo()
    {
        _hand.Stay();
        _dish.LetGo();
    }

    private void BeDrunk(SceneObject guest)
    {
        _hand.Enabled = _touch.Enabled = false;
        _isFull.SetState(false);
        Get<SortingGroup>()!.Order = JuiceOrders.Served;
        _fill.CacheCollider(guest.Get<Collider>()!);
        _fill.SetCharacterGlassColor();
        _attachment.Attach(guest);
        Transform.ScaleTo(ServedSize, _attachment._attachDuration);
        _meal.Feed(guest);
        StartRoutine(BeEmptied(guest.Get<Animator>()!));
    }

    private IEnumerator<Wait> BeEmptied(Animator guest)
    {
        yield return Wait.Until(() => guest.Current.StateName == "Drink");
        _level.GoTo(0, SipTime);
        yield return Wait.While(() => guest.Current.StateName == "Drink");
        Transform.ScaleTo(0, 0.25f).Ease(Ease.InBack).OnDone(() => SceneObject.Destroy());
    }
}
