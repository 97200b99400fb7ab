/*
 * Builds a bowl from its figure and puts it into the room once all its parts are wired.
 * AddCrockery ties it to the café and the serving queue, and the Bowl component gets the soup, the
 * steam and the identifier to work with. The soup's renderer is shared by the color proxy and the
 * moustache, and its transform is what Bowl raises and lowers.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Makes bowls, which the ladle fills.</summary>
internal static class BowlFactory
{
    public static Bowl AddTo(SceneObject room, Cafe cafe, CookingVisualizationProvider serving, Vector2 foot)
    {
        var thing = Content.Figure("bowl");
        thing.Add(new SortingGroup { Order = SoupSortingOrders.Bowl });
        thing.Add(new PopInOnEnable());
        StandingShadow.AddTo(thing, width: 1.4f);
        thing.Add(new CornerTouchFilter());
        thing.WithTouchReaction(Movements.Wobble, "put-down");
        var crockery = thing.AddCrockery(cafe, serving, CafeId.Soup, emptying: GuestActions.Slurp);

        var soup = thing.Get<Figure>()!.Part("soup").Get<SpriteRenderer>()!;
        thing.Add(new SpriteColorProxy { _sprite = soup });
        var moustache = thing.Add(new SoupColorChanger { _soupRenderer = soup });
        // The guest's collider is cached for this one coloring and let go straight after, so none
        // is kept from an earlier guest.
        crockery._dish._served.Add(guest =>
        {
            moustache.CacheCollider(guest.Get<Collider>()!);
            moustache.SetCharacterSoupColor();
            moustache.ResetCollider();
        });

        var steam = SoupParticles.Steam(width: 1, rate: 1.5f);
        steam.PlayOnEnable = false;
        steam.PrewarmTime = 0;
        thing.Add("Steam", at: (0, 1), steam);
        var bowl = thing.Add(new Bowl
        {
            _crockery = crockery,
            _identifier = thing.Get<ObjectIdentifier>()!,
            _soup = soup.Transform,
            _steam = steam,
        });
        room.Add(thing, at: foot);
        return bowl;
    }
}
