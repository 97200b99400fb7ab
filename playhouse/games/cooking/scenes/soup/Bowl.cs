/*
 * Takes a bowl from empty to eaten. Fill lists the tastes and raises the soup, and as the tween
 * ends Offer opens _isFull and starts the steam. Whether the bowl is carried or flown, Dish.LetGo
 * has the detector look for a guest, and the served or the refused event decides what follows. A
 * refusal sends the bowl back to _place; a served one is emptied and then destroyed.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>A bowl from the ladle to the last slurp.</summary>
internal sealed class Bowl : Component
{
    internal Dish _dish = null!;
    internal Carriable _hand = null!;
    internal Tickles _touch = null!;
    internal ObjectIdentifier _identifier = null!;

    /// <summary>Its surface.</summary>
    internal Transform _soup = null!;
    internal SoupColorChanger _moustache = null!;
    internal ItemAttachment _attachment = null!;
    internal EatReactionDispatcher _meal = null!;
    internal ParticleEmitter _steam = null!;

    /// <summary>Fingers can take it.</summary>
    internal DefaultFilter _isFull = null!;

    private const float SlurpTime = 1;

    /// <summary>Below the rim.</summary>
    private const float Bottom = -0.42f;

    private Vector3 _place;
    /// <summary>
    /// Local place of the full soup, read at wake before a tween moves it; Fill and BeEmptied both
    /// reckon from it.
    /// </summary>
    private Vector3 _surface;

    public bool IsFull => _isFull.IsPermitted();

    protected override void OnWake()
    {
        _surface = _soup.LocalPosition;
        _soup.SceneObject.Active = false;
        _hand._pickedUp.Add(_dish.PickUp);
        _hand._letGo.Add(_ => LetGo());
        _dish._refused.Add(() => _hand.Home = _place);
        _dish._served.Add(BeSlurped);
    }

    /// <summary>
    /// Taken at start, since the figure is put at its foot point in the room only after this
    /// component was added.
    /// </summary>
    protected override void OnStart() => _place = Transform.Position;

    /// <param name="seconds">In which the soup rises to the rim.</param>
    public void Fill(Pot pot, float seconds)
    {
        pot._soup.ColorizeSceneObject(SceneObject);
        // List replaces all that the dish was known by, except the guests, so the kind must be
        // named again beside the tastes.
        _identifier.List([CafeId.Soup, .. pot.Serve()]);
        _soup.SceneObject.Active = true;
        (_soup.LocalPosition, _soup.Scale) = (_surface + (0, Bottom), (0.6f, 0.8f, 1));
        _soup.ScaleTo(1, seconds);
        _soup.MoveLocalTo(_surface, seconds).OnDone(Offer);
    }

    /// <summary>Would like to be taken, or filled.</summary>
    public void Beckon() => _touch.Answer();

    public void FlyToGuest()
    {
        _hand.Stay();
        _dish.FlyToGuest();
    }

    private void Offer()
    {
        _isFull.SetState(true);
        _steam.Play();
        Beckon();
    }

    private void LetGo()
    {
        _hand.Stay();
        _dish.LetGo();
    }

    private void BeSlurped(SceneObject guest)
    {
        _hand.Enabled = _touch.Enabled = false;
        // From here IsFull is false again, though the soup is still to be seen until it has sunk.
        _isFull.SetState(false);
        Get<SortingGroup>()!.Order = SoupOrders.Served;
        _moustache.CacheCollider(guest.Get<Collider>()!);
        _moustache.SetCharacterSoupColor();
        _moustache.ResetCollider();
        _attachment.Attach(guest);
        _meal.Feed(guest);
        StartRoutine(BeEmptied(guest.Get<Animator>()!));
    }

    private IEnumerator<Wait> BeEmptied(Animator guest)
    {
        // The guest may not have reached this state yet; without this wait the one below could end
        // at once, and the bowl would vanish uneaten.
        yield return Wait.Until(() => guest.Current.StateName == "Slurp");
        _steam.Stop();
        _soup.ScaleTo(0.6f, SlurpTime);
        _soup.MoveLocalTo(_surface + (0, Bottom), SlurpTime).OnDone(() => _soup.SceneObject.Active = false);
        yield return Wait.While(() => guest.Current.StateName == "Slurp");
        Transform.ScaleTo(0, 0.25f).Ease(Ease.InBack).OnDone(() => SceneObject.Destroy());
    }
}
